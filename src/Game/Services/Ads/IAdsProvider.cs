namespace Skyline.Services.Ads;

/// <summary>Loads and shows ads. String callbacks receive the ad unit id.</summary>
public interface IAdsProvider : IAdStock
{
    ShowAdResult ShowInterstitial(Action<string>? onShow, Action<string>? onClose, AdFailed? onFail, string placement);

    /// <summary>A rejected request gets its failure callback before this returns.</summary>
    ShowAdResult ShowRewarded(Action<string>? onShow, Action<string>? onComplete, Action? onClosed, AdFailed? onFail, string placement);
}
