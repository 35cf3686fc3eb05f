using Skyline.Engine.Core.Reactive;

namespace Skyline.Services.Reporting.FrameRates;

/// <summary>Measures the frame rate of missions, with one tracker for each key.</summary>
public interface IPerformanceTrackingMonitor
{
    IReactiveProperty<bool> IsPerformanceTrackingDataDisplayed { get; }

    void StartTracking(string key);

    PerformanceTrackingData GetTracking(string key);

    PerformanceTrackingData StopTracking(string key);
}
