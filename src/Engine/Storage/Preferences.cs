using Skyline.Engine.Diagnostics;

namespace Skyline.Engine.Storage;

/// <summary>
/// Small values that outlive the game: numbers and texts by name, some of them protected. Reads and writes happen in
/// memory; the file follows a moment later, when the window loses its focus, and when the game ends.
/// </summary>
public sealed class Preferences
{
    private const double SecondsUntilSaved = 1;

    private readonly PreferenceFile? _file;
    private Dictionary<string, Preference> _values = [];
    private Task? _saving;
    private double? _unsavedSince;
    private bool _isChanged;
    private bool _isFailing;

    /// <summary>Preferences that are forgotten when the game ends.</summary>
    public Preferences()
    {
    }

    /// <summary>Preferences that are kept in a folder.</summary>
    public Preferences(DataFolder folder)
    {
        _file = new PreferenceFile(folder);
        Load();
    }

    /// <summary>A frame ends, or all changes are about to go to disk: whoever holds back a value sets it now.</summary>
    public event Action? Saving;

    public IReadOnlyCollection<string> Names => _values.Keys;

    /// <summary>Why the file could not be read. As long as there is a reason, nothing is written over it.</summary>
    public Exception? LoadFailure { get; private set; }

    /// <summary>Reads the file, in place of all values in memory.</summary>
    public void Load()
    {
        try
        {
            (_values, _isChanged, LoadFailure) = (_file?.Load() ?? [], false, null);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error("Preferences can't be read", error);
            LoadFailure = error;
        }
    }

    /// <summary>Begins anew without the file that can't be read, which is kept under another name.</summary>
    public void SetAside()
    {
        try
        {
            _file?.SetAside();
            Load();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error("Preferences can't be set aside", error);
            LoadFailure = error;
        }
    }

    public bool Has(string name) => _values.ContainsKey(name);

    /// <summary>The whole number of that name; the fallback where there is none.</summary>
    public int GetInt(string name, int fallback = 0) =>
        _values.TryGetValue(name, out var found) && found.Value is int value ? value : fallback;

    /// <summary>
    /// Whether the switch of that name is on; the fallback where there is none. Stored as a whole number, any but 0 is on.
    /// </summary>
    public bool GetBool(string name, bool fallback = false) => GetInt(name, fallback ? 1 : 0) != 0;

    /// <summary>The number of that name; the fallback where there is none.</summary>
    public float GetFloat(string name, float fallback = 0f) =>
        _values.TryGetValue(name, out var found) && found.Value is float value ? value : fallback;

    /// <summary>The text of that name; the fallback where there is none.</summary>
    public string GetText(string name, string fallback = "") =>
        _values.TryGetValue(name, out var found) && found.Value is string value ? value : fallback;

    public void Set(string name, bool value) => Set(name, value ? 1 : 0);

    public void Set(string name, int value) => Put(name, new Preference(value, IsProtected: false));

    public void Set(string name, float value) => Put(name, new Preference(value, IsProtected: false));

    public void Set(string name, string value) => Put(name, new Preference(value, IsProtected: false));

    /// <summary>Like <see cref="Set(string, int)"/>, but nobody can read or change the value in the file.</summary>
    public void SetProtected(string name, int value) => Put(name, new Preference(value, IsProtected: true));

    /// <inheritdoc cref="SetProtected(string, int)"/>
    public void SetProtected(string name, float value) => Put(name, new Preference(value, IsProtected: true));

    /// <inheritdoc cref="SetProtected(string, int)"/>
    public void SetProtected(string name, string value) => Put(name, new Preference(value, IsProtected: true));

    public void Delete(string name) => _isChanged |= _values.Remove(name);

    public void DeleteAll()
    {
        _isChanged |= _values.Count > 0;
        _values.Clear();
    }

    /// <summary>Writes all changes to disk before it returns.</summary>
    public void Save()
    {
        Saving?.Invoke();
        FinishSaving();
        if (_isChanged)
        {
            BeginSaving();
            FinishSaving();
        }
    }

    /// <summary>Writes changes that have waited for a moment, without holding up the frame.</summary>
    internal void SaveIfDue(double now)
    {
        Saving?.Invoke();
        if (_saving is { IsCompleted: false })
        {
            return;
        }

        FinishSaving();
        if (!_isChanged)
        {
            return;
        }

        _unsavedSince ??= now;
        if (now - _unsavedSince >= SecondsUntilSaved)
        {
            BeginSaving();
        }
    }

    private void Put(string name, Preference value)
    {
        ArgumentNullException.ThrowIfNull(value.Value, name);
        if (!_values.TryGetValue(name, out var old) || old != value)
        {
            _values[name] = value;
            _isChanged = true;
        }
    }

    private void BeginSaving()
    {
        _isChanged = false;
        _unsavedSince = null;
        if (_file is not null && LoadFailure is null)
        {
            var copy = _values.ToArray();
            _saving = Task.Run(() => _file.Save(copy));
        }
    }

    private void FinishSaving()
    {
        if (_saving is null)
        {
            return;
        }

        try
        {
            _saving.GetAwaiter().GetResult();
            _isFailing = false;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // What could not be written is tried again with the next save, and the log hears of it once until a save works.
            if (!_isFailing)
            {
                Log.Error("Preferences were not saved", error);
            }

            (_isChanged, _isFailing) = (true, true);
        }

        _saving = null;
    }
}
