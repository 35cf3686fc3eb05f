namespace Skyline.Services.Ads.Mediation;

/// <summary>The networks that were asked for an advertisement, one after the other.</summary>
public sealed record WaterfallInfo(string Name, string TestName, long LatencyMillis, IReadOnlyList<NetworkResponseInfo> NetworkResponses);
