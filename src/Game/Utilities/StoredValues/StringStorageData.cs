namespace Skyline.Utilities.StoredValues;

/// <summary>An encrypted string preference.</summary>
public sealed class StringStorageData(string key, bool autoSave = true, string? defaultData = null)
    : StorageData<string?>(key, autoSave, defaultData)
{
    protected override string? Read(string? defaultValue) => Preferences.Has(Key) ? Preferences.GetString(Key) : defaultValue;

    protected override void Write(string? value)
    {
        if (value is null)
        {
            Preferences.Delete(Key);
        }
        else
        {
            Preferences.SetProtected(Key, value);
        }
    }
}
