namespace Skyline.Metagame.Core.Configuration.Advertising;

/// <inheritdoc cref="IMediationAdConfiguration"/>
public sealed class MediationAdConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationView(gameConfigProvider), IMediationAdConfiguration
{
    public string? SdkKey => Mediation.SdkKey;

    public string? InterstitialAdUnitId => Mediation.InterstitialAdUnitId;

    public string? InterstitialFallbackAdUnitId => Mediation.InterstitialFallbackAdUnitId;

    public string? RewardedAdUnitId => Mediation.RewardedAdUnitId;

    public string? RewardedFallbackAdUnitId => Mediation.RewardedFallbackAdUnitId;

    public bool IsVerboseLogging => Mediation.IsVerboseLogging;

    private MediationAdConfig Mediation => Config.Ad.MediationAd;
}
