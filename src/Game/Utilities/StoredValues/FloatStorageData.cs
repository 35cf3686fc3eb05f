namespace Skyline.Utilities.StoredValues;

/// <summary>An encrypted float preference.</summary>
public sealed class FloatStorageData(string key, bool autoSave = true) : StorageData<float>(key, autoSave, defaultValue: 0)
{
    protected override float Read(float defaultValue) => Preferences.GetFloat(Key, defaultValue);

    protected override void Write(float value) => Preferences.SetProtected(Key, value);
}
