using System.Numerics;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Metagame.Features.Campaign;
using Skyline.Missions.Flow;
using Skyline.Missions.Flow.Side;
using Skyline.Missions.Flow.Side.Database;
using Skyline.Missions.Flow.Side.QuestGivers;
using Skyline.Missions.Phases;
using Skyline.Services.Reporting.FrameRates;
using Skyline.Units.Player;
using Skyline.World.Interaction;

namespace Skyline.Services.Reporting.Gameplay;

/// <summary>Reports side missions, from the talk with the quest giver to their end.</summary>
public sealed class InteractableSideMissionAnalyticController(
    SignalBus signalBus,
    ILevelAnalyticService levelAnalytics,
    IPerformanceTrackingMonitor monitor,
    ISideMissionDatabase database,
    ISideMissionDataProvider current,
    ISideMissionInfoProvider currentInfo,
    ISideMissionProgressService progress,
    ISideMissionsConfiguration configuration,
    IInteractableSideMissionService questGivers,
    ISpawnPointsProvider spawnPoints,
    IPlayerProvider players) : IInitialize, ITick, IDisposable
{
    private const string Tracker = PerformanceTrackingMonitor.SideTracker;

    private readonly DisposableGroup _subscriptions = new();
    private bool _isMissionReached;
    private bool _isMissionAccepted;

    public void Initialize()
    {
        signalBus.Subscribe<SideMissionSelectedSignal>(OnSelected).AddTo(_subscriptions);
        signalBus.Subscribe<SideMissionSendAnalyticsSignal>(OnEnded).AddTo(_subscriptions);
        signalBus.Subscribe<PlayerDeadOnSideMissionSignal>(OnPlayerDead).AddTo(_subscriptions);
        signalBus.Subscribe<MissionRestartSignal>(OnRestart).AddTo(_subscriptions);
        signalBus.Subscribe<AcceptSideMissionSignal>(OnAccepted).AddTo(_subscriptions);
        signalBus.Subscribe<InteractionWithObjectSignal>(OnInteraction).AddTo(_subscriptions);
    }

    public void Dispose()
    {
        _subscriptions.Dispose();
    }

    public void Tick()
    {
        if (_isMissionReached || current.CurrentMission is not { } mission || currentInfo.CurrentMissionInfo is not { } info
            || players.Player is not { IsExist: true } player)
        {
            return;
        }

        var distance = Vector3.Distance(player.Body.Position, spawnPoints.Get(info.MissionStartPoint).Position);
        if (distance <= configuration.SideMissionReachDistance)
        {
            _isMissionReached = true;
            Analytics.SendAttributionEvent("SideMissionReached", GetCommonArgs(mission));
        }
    }

    private void OnSelected(SideMissionSelectedSignal signal)
    {
        monitor.StartTracking(Tracker);
        levelAnalytics.SendLevelEvent(LevelPlayAction.Start, "", AttemptOf(signal.Mission));
    }

    private void OnEnded(SideMissionSendAnalyticsSignal signal)
    {
        var isWon = signal.MissionState == MissionState.CompleteWithSuccess;
        var (action, reason) = isWon ? (LevelPlayAction.Complete, "") : (LevelPlayAction.Fail, signal.Reason);
        levelAnalytics.SendLevelEvent(action, reason, AttemptOf(signal.Mission), monitor.StopTracking(Tracker));
    }

    private void OnPlayerDead(PlayerDeadOnSideMissionSignal signal) => FailAndTrackAnew(signal.Mission, "PlayerDead");

    private void OnRestart()
    {
        if (current.CurrentMission is { } mission)
        {
            FailAndTrackAnew(mission, "RestartLevel");
        }
    }

    private void OnAccepted() => _isMissionAccepted = true;

    private void OnInteraction(InteractionWithObjectSignal signal)
    {
        if (!questGivers.TryGetMission(signal.InteractableObject, out var mission))
        {
            return;
        }

        var args = GetCommonArgs(mission);
        if (signal.State == InteractionState.Begin)
        {
            Analytics.SendAttributionEvent("ChatStarted", args);
            return;
        }

        args["IsSideMissionAccepted"] = _isMissionAccepted;
        Analytics.SendAttributionEvent("ChatFinished", args);
        _isMissionReached = false;
        _isMissionAccepted = false;
    }

    private void FailAndTrackAnew(SideMissionDatabaseEntry mission, string reason)
    {
        monitor.StartTracking(Tracker);
        levelAnalytics.SendLevelEvent(LevelPlayAction.Fail, reason, AttemptOf(mission));
    }

    private int AttemptOf(SideMissionDatabaseEntry mission) =>
        progress.GetSpawnAmount(database.GetChain(mission)!.Name, database.GetMissionIndex(mission));

    private Dictionary<string, object?> GetCommonArgs(SideMissionDatabaseEntry mission) => new()
    {
        ["MissionChain"] = database.GetChain(mission)!.Name,
        ["MissionNumber"] = database.GetMissionIndex(mission) + 1,
        ["Attempt"] = AttemptOf(mission),
    };
}
