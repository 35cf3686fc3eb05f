namespace Skyline.Services.Reporting.Gameplay;

/// <summary>Reports the start and the end of campaign and side missions.</summary>
public interface ILevelAnalyticService
{
    void SendLevelEvent(LevelPlayAction action, string reason, int attempt, PerformanceTrackingData? performanceTrackingData = null);
}
