namespace Skyline.App.Reporting;

/// <summary>Whether this device can run the analytics application.</summary>
public enum AnalyticsAvailability
{
    Available,
    UnavailableOther,
}
