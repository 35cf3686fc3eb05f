namespace Skyline.Services.Ads.Mediation;

/// <summary>The platform's ad mediation SDK. Callbacks arrive on the main thread.</summary>
public interface IMediationSdk
{
    /// <summary>The name reported to analytics.</summary>
    string Name { get; }

    bool IsInitialized { get; }

    /// <summary>The callback receives whether initialization succeeded.</summary>
    void Initialize(string? sdkKey, bool isVerboseLogging, Action<bool> onInitialized);

    /// <summary>Tells the mediated networks to use as little of the player's data as they can.</summary>
    void LimitDataUse();

    void Load(AdKind kind, string adUnitId, IAdLoadListener listener);

    bool IsReady(AdKind kind, string adUnitId);

    void Show(AdKind kind, string adUnitId, string placement, IAdShowListener listener);
}
