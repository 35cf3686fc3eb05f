using Skyline.Engine.Core.Diagnostics;
using Skyline.Engine.Storage;
using Skyline.Metagame.Core.Info;

namespace Skyline.Storage;

/// <summary>Keeps the installation's identity and answers what the game asks about its device.</summary>
public sealed class DeviceSettingsProvider(Preferences preferences, IDeviceLocale locale) : IDeviceSettingsProvider, IDeviceIdProvider
{
    private const string PrefsDeviceIdentityKey = "DeviceId";
    private const string DefaultCountryCode = "US";
    private const string DefaultLanguageCode = "en";

    public string GetDeviceId()
    {
        var stored = preferences.GetString(PrefsDeviceIdentityKey);
        if (stored.Length > 0)
        {
            return stored;
        }

        if (GameStateStorage.FindDeviceId(preferences) is { } former)
        {
            Log.Warning("The device identity was lost. It is restored from the name of the saved game.");
            preferences.SetProtected(PrefsDeviceIdentityKey, former);
            return former;
        }

        Log.Info("Player prefs and storage are empty. This is a new installation. Generate device identity and store it.");
        var created = Guid.NewGuid().ToString();
        preferences.SetProtected(PrefsDeviceIdentityKey, created);
        return created;
    }

    public ApplicationStoreName GetApplicationStore() => ApplicationStoreName.StoreB;

    public string GetDeviceLocaleCountryCode() => OrDefault(locale.Country, DefaultCountryCode);

    public string GetDeviceLocaleLanguageCode() => OrDefault(locale.Language, DefaultLanguageCode);

    string IDeviceIdProvider.Get() => GetDeviceId();

    private static string OrDefault(string? code, string fallback) => string.IsNullOrWhiteSpace(code) ? fallback : code;
}
