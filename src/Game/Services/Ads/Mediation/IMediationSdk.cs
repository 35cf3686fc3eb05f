namespace Skyline.Services.Ads.Mediation;

/// <summary>The platform's service that finds advertisements among several networks. It reports on the game's thread.</summary>
public interface IMediationSdk
{
    /// <summary>What analytics call it.</summary>
    string Name { get; }

    bool IsInitialized { get; }

    /// <summary>The callback hears whether it has worked.</summary>
    void Initialize(string? sdkKey, bool isVerboseLogging, Action<bool> onInitialized);

    /// <summary>Tells the mediated networks to use as little of the player's data as they can.</summary>
    void LimitDataUse();

    void Load(AdKind kind, string adUnitId, IAdLoadListener listener);

    bool IsReady(AdKind kind, string adUnitId);

    void Show(AdKind kind, string adUnitId, string placement, IAdShowListener listener);
}
