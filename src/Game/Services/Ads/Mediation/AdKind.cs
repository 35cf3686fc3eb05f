namespace Skyline.Services.Ads.Mediation;

/// <summary>The kinds of advertisements that fill the screen.</summary>
public enum AdKind
{
    Interstitial,
    Rewarded,
}
