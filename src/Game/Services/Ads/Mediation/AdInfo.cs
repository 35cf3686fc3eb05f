namespace Skyline.Services.Ads.Mediation;

/// <summary>Where a loaded advertisement came from.</summary>
public sealed record AdInfo(
    string AdUnitIdentifier, string AdFormat, string NetworkName, string NetworkPlacement, string Placement, string CreativeIdentifier,
    string DspName, WaterfallInfo? WaterfallInfo);
