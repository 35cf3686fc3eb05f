using Skyline.Configuration.Remote;
using Skyline.Engine.Core.Diagnostics;

namespace Skyline.Configuration.Settings;

/// <summary>The game's web addresses and store identifiers. An empty address hides its button.</summary>
public sealed class ServiceData : RemoteSettings
{
    public string PrivacyUrl = "";
    public string TermsUrl = "";
    public string SocialUrl = "";
    public string PhotoUrl = "";

    // Nothing reads what follows.

    /// <summary>Whether a data-protection consent screen applies.</summary>
    public bool EnableGDPRScreen = true;

    /// <summary>The two-letter codes of the countries where it applies.</summary>
    public string CountriesWithGDPR = "AT BE BG HR CY CZ DK EE FI FR DE GR HU IE IT LV LT LU MT NL PL PT RO SK SI ES SE GB";

    public string AffiliateToken = "";
    public string StoreAppId = "";
    public string LeaderboardId = "";

    public override string GetSettings()
    {
        var text = base.GetSettings();
        Log.Warning($"ServiceData\n{text}");
        return text;
    }
}
