using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Metagame.Features.Campaign;
using Skyline.Metagame.Features.Heroes;
using Skyline.Missions.Flow;
using Skyline.Missions.Phases;
using Skyline.Services.Reporting.FrameRates;
using static Skyline.Missions.Flow.EncounterAnalyticStatus;

namespace Skyline.Services.Reporting.Gameplay;

/// <summary>Reports what became of each encounter.</summary>
public sealed class EncounterMissionAnalyticController(
    SignalBus signalBus, IPerformanceTrackingMonitor monitor, IEncounterService encounters, ICharacterProvider characters,
    ISpawnPointsProvider spawnPoints) : IInitialize, IDisposable
{
    private const string Skipped = "EncounterSkipped";
    private const string Failed = "EncounterFailed";
    private const string Completed = "EncounterCompleted";

    private readonly DisposableGroup _subscriptions = new();

    public void Initialize() => signalBus.Subscribe<EncounterAnalyticSignal>(OnStatus).AddTo(_subscriptions);

    public void Dispose() => _subscriptions.Dispose();

    private static (string Name, string? Reason) EventOf(EncounterAnalyticStatus status) => status switch
    {
        Accept => ("EncounterAccepted", null),
        SkipByDistance => (Skipped, "Distance"),
        SkipByTime => (Skipped, "Timeout"),
        SkipByCampaignMissionConflict => (Skipped, "CampaignMissionConflict"),
        SkipBySideMissionConflict => (Skipped, "SideMissionConflict"),
        FailByDistance => (Failed, "Distance"),
        FailByDeath => (Failed, "Death"),
        FailByCampaignMissionConflict => (Failed, "CampaignMissionConflict"),
        FailBySideMissionConflict => (Failed, "SideMissionConflict"),
        Complete => (Completed, null),
        _ => throw new ArgumentOutOfRangeException(nameof(status), status, null),
    };

    private void OnStatus(EncounterAnalyticSignal signal)
    {
        if (signal.Status is ActiveByTimer or ActiveByHeroSense)
        {
            monitor.StartTracking(PerformanceTrackingMonitor.EncounterTracker);
        }
        else if (signal.Status != EncounterAnalyticStatus.Initialize)
        {
            Send(signal);
        }
    }

    private void Send(EncounterAnalyticSignal signal)
    {
        var ((name, reason), mission) = (EventOf(signal.Status), signal.MissionInfo);
        var args = new Dictionary<string, object?>
        {
            ["PointName"] = mission.MissionStartPoint,
            ["MissionName"] = mission.Name,
            ["ActivationId"] = encounters.CurrentEncounterActivationId,
            ["Duration"] = signal.DurationMs,
            ["EquippedGadgets"] = AnalyticUtility.GetEquippedGadgets(characters.GetObtained()),
            ["DistrictId"] = spawnPoints.Get(mission.MissionStartPoint).DistrictId,
        };
        if (reason is not null)
        {
            args["Reason"] = reason;
        }

        if (name is Failed or Completed)
        {
            Analytics.AddPerformanceTrackingData(args, monitor.StopTracking(PerformanceTrackingMonitor.EncounterTracker));
        }

        Analytics.SendAttributionEvent(name, args);
    }
}
