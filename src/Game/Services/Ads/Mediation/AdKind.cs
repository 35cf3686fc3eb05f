namespace Skyline.Services.Ads.Mediation;

/// <summary>The kinds of full-screen ads.</summary>
public enum AdKind
{
    Interstitial,
    Rewarded,
}
