using Skyline.Metagame.Core.Info;

namespace Skyline.Storage;

/// <summary>Facts about the device that the game runs on.</summary>
public interface IDeviceSettingsProvider
{
    string GetDeviceId();

    ApplicationStoreName GetApplicationStore();

    string GetDeviceLocaleCountryCode();

    string GetDeviceLocaleLanguageCode();
}
