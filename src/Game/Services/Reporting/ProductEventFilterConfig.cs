namespace Skyline.Services.Reporting;

/// <summary>Which product events are not sent, and for whom.</summary>
public sealed class ProductEventFilterConfig
{
    public Tier2EventFilterSettings Tier2 { get; init; } = new();

    public Tier3EventFilterSettings Tier3 { get; init; } = new();
}
