namespace Skyline.Services.Ads.Mediation;

/// <summary>A network that advertisements come from.</summary>
public sealed record MediatedNetworkInfo(string Name);
