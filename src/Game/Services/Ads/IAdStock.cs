namespace Skyline.Services.Ads;

/// <summary>Loads interstitial and rewarded ads.</summary>
public interface IAdStock : IInitializedService
{
    bool IsRewardedReady { get; }

    bool IsInterstitialReady { get; }

    void LoadInterstitial();

    void LoadRewarded();

    /// <summary>Drops the callbacks of the interstitial being shown.</summary>
    void ClearInterstitialCallbacks();
}
