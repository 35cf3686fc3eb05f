namespace Skyline.Metagame.Core.Configuration.Advertising;

/// <summary>Ad mediation settings.</summary>
public sealed class MediationAdConfig
{
    public string? SdkKey { get; set; }

    public string? InterstitialAdUnitId { get; set; }

    public string? InterstitialFallbackAdUnitId { get; set; }

    public string? RewardedAdUnitId { get; set; }

    public string? RewardedFallbackAdUnitId { get; set; }

    public bool IsVerboseLogging { get; set; }
}
