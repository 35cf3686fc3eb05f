using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Services.Ads;

/// <summary>The game's single entry point for showing ads.</summary>
public interface IAdsService : IAdStock
{
    /// <summary>Raised after a rewarded ad was watched to the end, after the requester's callback.</summary>
    event Action? OnRewardedCompleted;

    /// <summary>Always rejected: the player only sees ads they ask for.</summary>
    ShowAdResult ShowInterstitial(Action<string>? onClose, AdFailed? onFail, InterstitialPlacementName placement);

    ShowAdResult ShowRewarded(Action<string>? onComplete, Action? onClosed, AdFailed? onFail, string placement);

    void ThrottleInterstitial(ThrottleReason reason);
}
