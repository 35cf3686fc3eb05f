using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Services.Ads;

/// <summary>The one way in which the game shows advertisements.</summary>
public interface IAdsService : IAdStock
{
    /// <summary>After every rewarded one that was watched to its end, once its requester has heard of it.</summary>
    event Action? OnRewardedCompleted;

    /// <summary>Always refused: the player sees only advertisements that he asks for.</summary>
    ShowAdResult ShowInterstitial(Action<string>? onClose, AdFailed? onFail, InterstitialPlacementName placement);

    ShowAdResult ShowRewarded(Action<string>? onComplete, Action? onClosed, AdFailed? onFail, string placement);

    void ThrottleInterstitial(ThrottleReason reason);
}
