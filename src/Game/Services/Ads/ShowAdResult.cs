namespace Skyline.Services.Ads;

/// <summary>The answer to a request for an advertisement; its name is also the reason of a failure.</summary>
public enum ShowAdResult
{
    Success = 0,
    NotInitialized = 1,
    NotReady = 2,
    Throttled = 3,
    Disabled = 4,
    NoInternet = 5,
    AdLoadingInterrupted = 6,
    LowFreeRAM = 7,
    ThrottledByRewardedScreen = 8,
}
