namespace Skyline.Services.Ads;

/// <summary>Loads and shows advertisements. Callbacks with a text get the ad unit's id.</summary>
public interface IAdsProvider : IAdStock
{
    ShowAdResult ShowInterstitial(Action<string>? onShow, Action<string>? onClose, AdFailed? onFail, string placement);

    /// <summary>A request that is refused has heard of it before the call returns.</summary>
    ShowAdResult ShowRewarded(Action<string>? onShow, Action<string>? onComplete, Action? onClosed, AdFailed? onFail, string placement);
}
