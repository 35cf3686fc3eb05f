namespace Skyline.Utilities.StoredValues;

/// <summary>A boolean preference.</summary>
public sealed class BoolStorageData(string key, bool autoSave = true, bool defaultValue = false)
    : StorageData<bool>(key, autoSave, defaultValue)
{
    protected override bool Read(bool defaultValue) => Preferences.GetBool(Key, defaultValue);

    protected override void Write(bool value) => Preferences.Set(Key, value);
}
