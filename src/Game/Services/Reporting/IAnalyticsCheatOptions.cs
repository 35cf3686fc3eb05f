namespace Skyline.Services.Reporting;

/// <summary>The debug panel's switch that writes every event to the log.</summary>
public interface IAnalyticsCheatOptions
{
    bool LogAnalyticsEvents { get; }
}
