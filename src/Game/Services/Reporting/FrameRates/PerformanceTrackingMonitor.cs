using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Reactive;
using Skyline.Units.Player;

namespace Skyline.Services.Reporting.FrameRates;

/// <inheritdoc cref="IPerformanceTrackingMonitor"/>
public sealed class PerformanceTrackingMonitor(Runtime runtime, IPlayerProvider playerProvider) : IPerformanceTrackingMonitor, ITick
{
    public const string CampaignTracker = "CampaignMissionTracker";
    public const string EncounterTracker = "EncounterMissionTracker";
    public const string SideTracker = "SideMissionTracker";

    private readonly Dictionary<string, IPerformanceTracker> _trackers = [];

    public IReactiveProperty<bool> IsPerformanceTrackingDataDisplayed { get; } = new ReactiveProperty<bool>();

    public void StartTracking(string key) => TrackerOf(key).Start();

    public PerformanceTrackingData GetTracking(string key) => TrackerOf(key).GetPerformanceTrackingData();

    public PerformanceTrackingData StopTracking(string key) => TrackerOf(key).Stop();

    public void Tick()
    {
        if (runtime.Clock.UnscaledFrameTime is not (> 0f and var seconds))
        {
            return;
        }

        // Rounded: a game that is limited to 30 frames a second would otherwise count every other frame as slow.
        var fps = (int)MathF.Round(1f / seconds);
        var state = playerProvider.IsPlayerExist ? playerProvider.Player!.State : null;
        foreach (var tracker in _trackers.Values)
        {
            tracker.TrackFrameFPS(fps);
            if (state is { IsCinematicPlaying: true })
            {
                tracker.TrackFrameCinematicFPS(fps);
            }
            else if (state is { InBattle.Value: true })
            {
                tracker.TrackFrameInBattleFPS(fps);
            }
            else
            {
                tracker.TrackFrameFreePlayFPS(fps);
            }
        }
    }

    private IPerformanceTracker TrackerOf(string key) =>
        _trackers.TryGetValue(key, out var tracker) ? tracker : _trackers[key] = new PerformanceTracker();
}
