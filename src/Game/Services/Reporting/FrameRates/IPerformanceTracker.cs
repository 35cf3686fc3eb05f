namespace Skyline.Services.Reporting.FrameRates;

/// <summary>Sums up frame rates, over all frames and by kind of play. Frames count only between start and stop.</summary>
public interface IPerformanceTracker
{
    void TrackFrameFPS(int currentFPS);

    void TrackFrameFreePlayFPS(int currentFPS);

    void TrackFrameCinematicFPS(int currentFPS);

    void TrackFrameInBattleFPS(int currentFPS);

    void Start();

    PerformanceTrackingData GetPerformanceTrackingData();

    /// <summary>The figures stay until the next start.</summary>
    PerformanceTrackingData Stop();
}
