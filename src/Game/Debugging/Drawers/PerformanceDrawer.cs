/*
 * Sets the panel's overlay text anew on each tick: the campaign tracker's figures while the
 * monitor's display flag is on, otherwise null, which replaces the text set before.
 */
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Debugging;
using Skyline.Services.Reporting.FrameRates;

namespace Skyline.Debugging.Drawers;

/// <summary>Shows the campaign's frame rates over the game.</summary>
public sealed class PerformanceDrawer(DebugPanel panel, IPerformanceTrackingMonitor monitor) : ITick
{
    public void Tick() => panel.OverlayText = monitor.IsPerformanceTrackingDataDisplayed.Value
        ? monitor.GetTracking(PerformanceTrackingMonitor.CampaignTracker).ToString()
        : null;
}
