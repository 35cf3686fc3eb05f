namespace Skyline.Services.Reporting.Startup;

/// <summary>The platform's analytics application.</summary>
public interface IAnalyticsApp
{
    Task<AnalyticsAvailability> CheckAndFixDependencies();

    void Create();

    void SetUserProperty(string name, string value);

    void LogEvent(string eventId, IReadOnlyList<AnalyticsParameter> parameters);
}
