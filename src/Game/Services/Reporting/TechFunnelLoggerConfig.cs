namespace Skyline.Services.Reporting;

/// <summary>Until when the steps of a start are also sent to the attribution service.</summary>
public sealed class TechFunnelLoggerConfig
{
    public DateTime LogToAttributionEndDateUtc { get; init; }
}
