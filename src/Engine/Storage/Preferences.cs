using Skyline.Engine.Core.Diagnostics;

namespace Skyline.Engine.Storage;

/// <summary>
/// Persistent key-value store for numbers and strings, optionally encrypted. Reads and writes happen in memory; the file is written in the
/// background, at most ten times a second, and on focus loss and exit.
/// </summary>
public sealed class Preferences
{
    private const double SecondsBetweenSaves = 0.1;
    private const double SecondsBetweenRetries = 1;

    private readonly PreferenceFile? _file;
    private Dictionary<string, Preference> _values = [];
    private Task? _saving;
    private double _savedAt = double.NegativeInfinity;
    private bool _isChanged;

    /// <summary>Creates in-memory preferences that are never saved.</summary>
    public Preferences()
    {
    }

    /// <summary>Creates preferences that are saved in a folder.</summary>
    public Preferences(DataFolder folder)
    {
        _file = new PreferenceFile(folder);
        Load();
    }

    /// <summary>Raised at the end of each frame and before a save, so that pending values can be flushed.</summary>
    public event Action? Saving;

    public IReadOnlyCollection<string> Names => _values.Keys;

    /// <summary>Why the file could not be read, or null. While set, the file is never overwritten.</summary>
    public Exception? LoadFailure { get; private set; }

    /// <summary>Why the last write failed, or null. It is tried again every second.</summary>
    public Exception? SaveFailure { get; private set; }

    /// <summary>Reloads the file, replacing all values in memory.</summary>
    public void Load()
    {
        FinishSaving();
        try
        {
            _values = _file?.Load() ?? [];
            _isChanged = false;
            LoadFailure = null;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error("Preferences can't be read", error);
            LoadFailure = error;
        }
    }

    /// <summary>Starts with empty preferences; the unreadable file is kept under another name.</summary>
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

    public int GetInt(string name, int fallback = 0) =>
        _values.TryGetValue(name, out var found) && found.Value is int value ? value : fallback;

    /// <summary>Booleans are stored as integers: any value but 0 is true.</summary>
    public bool GetBool(string name, bool fallback = false) => GetInt(name, fallback ? 1 : 0) != 0;

    public float GetFloat(string name, float fallback = 0f) =>
        _values.TryGetValue(name, out var found) && found.Value is float value ? value : fallback;

    public string GetString(string name, string fallback = "") =>
        _values.TryGetValue(name, out var found) && found.Value is string value ? value : fallback;

    public void Set(string name, bool value) => Set(name, value ? 1 : 0);

    public void Set(string name, int value) => Put(name, new Preference(value, IsProtected: false));

    public void Set(string name, float value) => Put(name, new Preference(value, IsProtected: false));

    public void Set(string name, string value) => Put(name, new Preference(value, IsProtected: false));

    /// <summary>Like <see cref="Set(string, int)"/>, but the value is encrypted in the file.</summary>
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

    /// <summary>Saves pending changes in the background, unless it has just done so.</summary>
    internal void SaveIfDue(double now)
    {
        Saving?.Invoke();
        if (_saving is { IsCompleted: false })
        {
            return;
        }

        FinishSaving();
        if (_isChanged && now - _savedAt >= (SaveFailure is null ? SecondsBetweenSaves : SecondsBetweenRetries))
        {
            _savedAt = now;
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
            SaveFailure = null;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // A failed write is retried with the next save, and logged only once until a save succeeds.
            if (SaveFailure is null)
            {
                Log.Error("Preferences were not saved", error);
            }

            _isChanged = true;
            SaveFailure = error;
        }

        _saving = null;
    }
}
