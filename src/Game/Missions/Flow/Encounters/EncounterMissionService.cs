using Skyline.Debugging;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Core.Tasks;
using Skyline.Engine.Core.Time;
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Metagame.Core.Configuration.Missions;
using Skyline.Metagame.Features.Campaign;
using Skyline.Missions.Flow.Construction;
using Skyline.Missions.Flow.Encounters.Database;
using Skyline.Missions.Phases;
using Skyline.Services.Reporting;
using Skyline.Services.Scenes;
using Skyline.Ui.Hud;
using Skyline.Units.Player;
using Skyline.Units.States;
using Skyline.World.FreePlay;

namespace Skyline.Missions.Flow.Encounters;

/// <inheritdoc cref="IEncounterMissionService"/>
public sealed class EncounterMissionService(
    SignalBus signalBus,
    TaskPump tasks,
    IGameFeaturesConfiguration features,
    IEncounterMissionConfiguration configuration,
    IFreePlayStatusProvider freePlay,
    IPlayerProvider playerProvider,
    ISpawnPointsProvider spawnPoints,
    IMissionLoopFactory missionLoopFactory,
    IMissionsStructureConstructor missionsStructureConstructor,
    IEncounterMissionGenerator generator,
    ISceneService sceneService,
    IEncounterMissionDatabase database,
    IEncounterService encounterService,
    ICampaignLevelProvider campaignLevelProvider)
    : IEncounterMissionService, IEncounterMissionInfoProvider, IInitialize, ITick, IDisposable
{
    private const string ActivateReasonHeroSense = "HeroSense";
    private const string ActivateReasonTimer = "Timer";

    /// <summary>Seconds until the timer tries again after it found no point.</summary>
    private const float RetryDelay = 5f;

    private readonly DisposableGroup _subscriptions = new();
    private Encounter? _currentEncounter;
    private bool _isSpawnProcessRunning;
    private bool _isPreparing;
    private double _freePlayStatusStartedAt;
    private double _retryTime;
    private int _spawnByTimerAttempt;

    public IMissionInfo? CurrentMissionInfo => _currentEncounter?.MissionInfo;

    public EncounterStatus? CurrentEncounterStatus => _currentEncounter?.Status;

    private static Clock Clock => Runtime.Current.Clock;

    private bool CanStartSpawnProcess => !_isSpawnProcessRunning && database.HasEncounters(sceneService.CurrentSceneId)
        && features.IsEncountersEnabled && campaignLevelProvider.CurrentLevel >= configuration.SpawnEncountersStartingFromLevel;

    private bool CanSpawn => _isSpawnProcessRunning && _currentEncounter is null && !_isPreparing && freePlay.IsFreePlay;

    private bool IsTimerDue =>
        Clock.UnscaledTime - _freePlayStatusStartedAt >= configuration.NewEncounterTimer && Clock.GameTime >= _retryTime;

    public void Initialize()
    {
        signalBus.Subscribe<EncounterStatusChangedSignal>(OnEncounterStatusChanged).AddTo(_subscriptions);
        signalBus.Subscribe<CompleteEncounterCheatSignal>(ForceCompleteEncounter).AddTo(_subscriptions);
        freePlay.OnStatusChanged += OnFreePlayStatusChanged;
    }

    public void Dispose()
    {
        _subscriptions.Dispose();
        freePlay.OnStatusChanged -= OnFreePlayStatusChanged;
        StopSpawnProcess();
    }

    public void Tick()
    {
        // A hero without controls is in a talk, a cutscene or the results of another mission: those of an encounter would open over them.
        if (!playerProvider.IsPlayerExist || playerProvider.Player!.State.Control != UnitControl.Player)
        {
            return;
        }

        if (CanSpawn && IsTimerDue)
        {
            tasks.Run(SpawnByTimer(), "Spawning an encounter");
        }

        _currentEncounter?.Tick(playerProvider.Player.Body.Position);
    }

    public void StartSpawnProcess()
    {
        if (CanStartSpawnProcess)
        {
            _isSpawnProcessRunning = true;
            _spawnByTimerAttempt = 0;
        }
    }

    public void StopSpawnProcess() => _isSpawnProcessRunning = false;

    public void SkipCurrentMission(EncounterSkipReason reason) => _currentEncounter?.SetStatus(reason.ToEncounterAnalyticStatus());

    public void FailCurrentMission(EncounterFailReason reason) => _currentEncounter?.SetStatus(reason.ToEncounterAnalyticStatus());

    public async Task DestroyCurrentMission()
    {
        if (_currentEncounter is not { } encounter)
        {
            return;
        }

        _currentEncounter = null;
        signalBus.Fire(new HideMissionIndicatorSignal(encounter.MissionInfo.MissionStartPoint.ToString()));
        await encounter.MissionLoop.Clear();
        missionsStructureConstructor.DestroyMission(encounter.MissionInfo.MissionEnvironmentId);
    }

    public async Task<bool> TrySpawn()
    {
        if (!CanSpawn || !features.IsEncountersEnabled)
        {
            return false;
        }

        if (generator.TryGenerate() is not { } mission)
        {
            Analytics.EncounterPointNotFound(ActivateReasonHeroSense);
            return false;
        }

        await SpawnEncounter(mission, isFromHeroSense: true);
        return true;
    }

    public async Task CheatSpawn(IMissionInfo mission)
    {
        await tasks.Until(() => !_isPreparing);
        await DestroyCurrentMission();
        await SpawnEncounter(mission, isFromHeroSense: false);
    }

    private async Task SpawnByTimer()
    {
        // Set first, so that an error is not repeated every frame either.
        _retryTime = Clock.GameTime + RetryDelay;
        if (generator.TryGenerate() is { } mission)
        {
            _spawnByTimerAttempt = 0;
            await SpawnEncounter(mission, isFromHeroSense: false);
        }
        else if (_spawnByTimerAttempt++ == 0)
        {
            Analytics.EncounterPointNotFound(ActivateReasonTimer);
        }
    }

    private async Task SpawnEncounter(IMissionInfo mission, bool isFromHeroSense)
    {
        _isPreparing = true;
        try
        {
            var loop = missionLoopFactory.Create(mission);
            await loop.Prepare();
            var position = spawnPoints.Get(mission.MissionStartPoint).Position;
            _currentEncounter = new Encounter(signalBus, configuration, loop, mission, position, isFromHeroSense);
        }
        finally
        {
            _isPreparing = false;
        }
    }

    private void OnEncounterStatusChanged()
    {
        switch (_currentEncounter)
        {
            case { Status: EncounterStatus.Skip or EncounterStatus.Fail }:
                RestartTimer();
                tasks.Run(DestroyCurrentMission(), "Removing an encounter");
                break;
            case { Status: EncounterStatus.Active } active:
                encounterService.ActivateEncounter();
                signalBus.Fire(new ShowMissionIndicatorSignal(active.MissionInfo));
                break;
            case { Status: EncounterStatus.Complete } complete:
                encounterService.CompleteEncounter(complete.MissionInfo.HasCompleteScreen, complete.GetReward());
                RestartTimer();
                break;
        }
    }

    private void OnFreePlayStatusChanged(bool isFreePlay)
    {
        if (isFreePlay)
        {
            RestartTimer();
        }
    }

    private void RestartTimer() => _freePlayStatusStartedAt = Clock.UnscaledTime;

    private void ForceCompleteEncounter() => _currentEncounter?.SetStatus(EncounterAnalyticStatus.Complete);
}
