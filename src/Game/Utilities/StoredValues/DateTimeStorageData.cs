using System.Globalization;

namespace Skyline.Utilities.StoredValues;

/// <summary>A date and time preference, stored to the second and without time zone.</summary>
public sealed class DateTimeStorageData(string key, bool autoSave = true) : StorageData<DateTime>(key, autoSave, defaultValue: default)
{
    private const string Format = "MM/dd/yyyy HH:mm:ss";

    protected override DateTime Read(DateTime defaultValue) =>
        DateTime.TryParse(Preferences.GetString(Key), CultureInfo.InvariantCulture, out var stored) ? stored : defaultValue;

    protected override void Write(DateTime value) => Preferences.Set(Key, value.ToString(Format, CultureInfo.InvariantCulture));
}
