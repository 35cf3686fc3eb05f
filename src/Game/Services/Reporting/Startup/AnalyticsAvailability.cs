namespace Skyline.Services.Reporting.Startup;

/// <summary>Whether this device can run the analytics application.</summary>
public enum AnalyticsAvailability
{
    Available,
    UnavailableOther,
}
