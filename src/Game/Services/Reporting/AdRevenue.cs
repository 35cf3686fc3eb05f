namespace Skyline.Services.Reporting;

/// <summary>What one advertisement has earned, and through whom.</summary>
public sealed record AdRevenue(string Source, double Revenue, string Currency, string Network, string Unit, string Placement);
