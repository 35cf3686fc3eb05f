namespace Skyline.Services.Reporting.Startup;

/// <summary>Sends named events with typed parameters to the analytics application.</summary>
public interface IAppAnalyticService
{
    bool IsInitialized { get; }

    void SendEvent(string eventId, Dictionary<string, object?>? args);
}
