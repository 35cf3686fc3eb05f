namespace Skyline.Services.Ads;

/// <summary>Returns a fixed result for every request; on success the ad completes and closes synchronously.</summary>
public sealed class MockAdsProvider(ShowAdResult result) : IAdsProvider
{
    public bool IsInitialized { get; private set; }

    public bool IsRewardedReady => result != ShowAdResult.NotReady;

    public bool IsInterstitialReady => IsRewardedReady;

    public void Initialize(Action<bool>? callback = null)
    {
        IsInitialized = result != ShowAdResult.NotInitialized;
        callback?.Invoke(IsInitialized);
    }

    public void LoadInterstitial()
    {
    }

    public void LoadRewarded()
    {
    }

    public void ClearInterstitialCallbacks()
    {
    }

    public ShowAdResult ShowInterstitial(Action<string>? onShow, Action<string>? onClose, AdFailed? onFail, string placement) =>
        ShowRewarded(onShow, onComplete: null, () => onClose?.Invoke(""), onFail, placement);

    public ShowAdResult ShowRewarded(
        Action<string>? onShow, Action<string>? onComplete, Action? onClosed, AdFailed? onFail, string placement)
    {
        if (result != ShowAdResult.Success)
        {
            return result.Tell(onFail);
        }

        onShow?.Invoke("");
        onComplete?.Invoke("");
        onClosed?.Invoke();
        return result;
    }
}
