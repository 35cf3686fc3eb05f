namespace Skyline.App.Storage;

/// <summary>The language and country that the device's user has chosen.</summary>
public interface IDeviceLocale
{
    /// <summary>The country's two letters, or nothing where none is chosen.</summary>
    string? Country { get; }

    /// <summary>The language's letters, or nothing where none is chosen.</summary>
    string? Language { get; }
}
