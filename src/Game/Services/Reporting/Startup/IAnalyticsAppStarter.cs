namespace Skyline.Services.Reporting.Startup;

/// <summary>Starts the application object that analytics and remote configuration share.</summary>
public interface IAnalyticsAppStarter
{
    bool IsInitialized { get; }

    /// <summary>Never fails: without the application the game runs on.</summary>
    Task Initialize();
}
