namespace Skyline.Services.Ads.Mediation;

/// <summary>Why no advertisement was loaded.</summary>
public sealed record ErrorInfo(
    string Code, string Message, int MediatedNetworkErrorCode, string MediatedNetworkErrorMessage, string AdLoadFailureInfo,
    WaterfallInfo? WaterfallInfo);
