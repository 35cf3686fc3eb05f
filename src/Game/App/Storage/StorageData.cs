using Skyline.Engine.Running;
using Skyline.Engine.Storage;

namespace Skyline.App.Storage;

/// <summary>A value that is kept among the preferences: read at its first use, then served from memory.</summary>
public abstract class StorageData<T>(string key, bool autoSave, T defaultValue)
{
    private T _value = default!;
    private bool _isInited;
    private Func<T>? _getter;
    private Action<T>? _setter;
    private Action? _setValue;

    public T Value
    {
        get
        {
            InitOnce();
            return _getter is null ? _value : _getter();
        }

        set
        {
            InitOnce();
            _value = value;
            _setter?.Invoke(value);
            _setValue?.Invoke();
            if (autoSave)
            {
                Save();
            }
        }
    }

    protected static Preferences Preferences => Runtime.Current.Preferences;

    protected string Key => key;

    /// <summary>Writes the value; only a value that doesn't save itself needs it.</summary>
    public void Save()
    {
        InitOnce();
        Write(_value);
    }

    /// <summary>Lets somebody else answer for the value.</summary>
    public void RegisterGetter(Func<T> getter) => _getter += getter;

    public void UnregisterGetter(Func<T> getter) => _getter -= getter;

    /// <summary>Tells every assignment, and the current value at once, also to those registered earlier.</summary>
    public void RegisterSetter(Action<T> setter)
    {
        _setter += setter;
        _setter(Value);
    }

    public void UnregisterSetter(Action<T> setter) => _setter -= setter;

    /// <summary>Tells that the value was assigned, and once at the start, also to those registered earlier.</summary>
    public void RegisterSetValueCallback(Action callback)
    {
        _setValue += callback;
        _setValue();
    }

    public void UnregisterSetValueCallback(Action callback) => _setValue -= callback;

    protected abstract T Read(T defaultValue);

    protected abstract void Write(T value);

    private void InitOnce()
    {
        if (!_isInited)
        {
            _isInited = true;
            _value = Read(defaultValue);
        }
    }
}
