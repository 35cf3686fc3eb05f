namespace Skyline.Services.Ads;

/// <summary>Has advertisements of both kinds loaded.</summary>
public interface IAdStock : IInitializedService
{
    bool IsRewardedReady { get; }

    bool IsInterstitialReady { get; }

    void LoadInterstitial();

    void LoadRewarded();

    /// <summary>Whoever asked for the interstitial that is being shown hears no more of it.</summary>
    void ClearInterstitialCallbacks();
}
