namespace Skyline.Services.Ads;

/// <summary>Why interstitials are to be held back for a while.</summary>
public enum ThrottleReason
{
    ThrottleByGameLoaded = 0,
    ThrottleByRewardedScreen = 1,
}
