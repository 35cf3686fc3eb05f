namespace Skyline.Utilities.StoredValues;

/// <summary>An encrypted integer preference.</summary>
public sealed class IntStorageData(string key, int defaultValue, bool autoSave) : StorageData<int>(key, autoSave, defaultValue)
{
    protected override int Read(int defaultValue) => Preferences.GetInt(Key, defaultValue);

    protected override void Write(int value) => Preferences.SetProtected(Key, value);
}
