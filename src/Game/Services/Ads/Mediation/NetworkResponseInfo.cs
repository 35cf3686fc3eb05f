namespace Skyline.Services.Ads.Mediation;

/// <summary>What one network answered when it was asked for an advertisement.</summary>
public sealed record NetworkResponseInfo(
    string AdLoadState, bool IsBidding, long LatencyMillis, MediatedNetworkInfo? MediatedNetwork, ErrorInfo? Error);
