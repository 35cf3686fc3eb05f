namespace Skyline.Metagame.Core.Configuration.Advertising;

/// <summary>Reads the ad mediation settings.</summary>
public interface IMediationAdConfiguration
{
    string? SdkKey { get; }

    string? InterstitialAdUnitId { get; }

    string? InterstitialFallbackAdUnitId { get; }

    string? RewardedAdUnitId { get; }

    string? RewardedFallbackAdUnitId { get; }

    bool IsVerboseLogging { get; }
}
