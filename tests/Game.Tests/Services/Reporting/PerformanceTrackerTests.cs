using Skyline.Services.Reporting;
using Skyline.Services.Reporting.FrameRates;

namespace Skyline.Tests.Services.Reporting;

public sealed class PerformanceTrackerTests
{
    [Fact]
    public void Counts_only_between_start_and_stop_and_calls_frames_below_thirty_slow()
    {
        var tracker = new PerformanceTracker();
        tracker.TrackFrameFPS(5);
        Assert.Equal(new PerformanceTrackingData(), tracker.Stop());

        tracker.Start();
        Array.ForEach([29, 30, 30, 34], tracker.TrackFrameFPS);
        tracker.TrackFrameInBattleFPS(29);
        Array.ForEach([30, 30, 34], tracker.TrackFrameFreePlayFPS);
        tracker.Stop();
        tracker.TrackFrameFPS(5);

        var data = tracker.GetPerformanceTrackingData();
        Assert.Equal(
            "AvgFPS = 30 SFR = 25 InBattleFps = 29 InBattleSfr = 100 FreePlayFps = 31 FreePlaySfr = 0 CinematicFps = 0 CinematicSfr = 0",
            data.ToString());
        Assert.Equal((25f, 75f, 0f), (data.InBattlePercent, data.FreePlayPercent, data.CinematicPercent));
    }
}
