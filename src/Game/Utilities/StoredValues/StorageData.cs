using Skyline.Engine.Core;
using Skyline.Engine.Storage;

namespace Skyline.Utilities.StoredValues;

/// <summary>A preference that is read on first use and then cached.</summary>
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

    /// <summary>Writes the value; only needed without auto-save.</summary>
    public void Save()
    {
        InitOnce();
        Write(_value);
    }

    /// <summary>Overrides the stored value with a getter.</summary>
    public void RegisterGetter(Func<T> getter) => _getter += getter;

    public void UnregisterGetter(Func<T> getter) => _getter -= getter;

    /// <summary>Registers a listener for assignments. All listeners are called at once with the current value.</summary>
    public void RegisterSetter(Action<T> setter)
    {
        _setter += setter;
        _setter(Value);
    }

    public void UnregisterSetter(Action<T> setter) => _setter -= setter;

    /// <summary>Registers a callback for assignments. All callbacks are called once immediately.</summary>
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
