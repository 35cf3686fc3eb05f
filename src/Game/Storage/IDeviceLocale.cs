namespace Skyline.Storage;

/// <summary>The language and country that the device's user has chosen.</summary>
public interface IDeviceLocale
{
    /// <summary>The two-letter country code, or null.</summary>
    string? Country { get; }

    /// <summary>The language code, or null.</summary>
    string? Language { get; }
}
