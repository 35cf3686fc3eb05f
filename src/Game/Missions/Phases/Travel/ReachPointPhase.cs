using System.Collections;
using System.Numerics;
using Skyline.Configuration.Assets;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Info;
using Skyline.Missions.Phases.Actions;
using Skyline.Ui.Hud;
using Skyline.Units.Creation;
using Skyline.Units.Player;
using Skyline.Utilities.Coroutines;

namespace Skyline.Missions.Phases.Travel;

/// <summary>Marks a spawn point and completes when the player comes near it.</summary>
public sealed class ReachPointPhase(
    ReachPointPhaseConfig config,
    ISpawnPointsProvider spawnPoints,
    SignalBus signalBus,
    IAssetDatabase assetDatabase,
    IGameObjectFactory gameObjectFactory,
    IPlayerProvider playerProvider) : AbstractPhase<ReachPointPhaseConfig>(config), IHasPhaseCompleteActions
{
    private const float CheckIsReachDelay = 0.1f;
    private const float MinDistanceToPoint = 2f;

    private readonly CoroutineContainer _checking = new();
    private readonly List<(SceneObject Marker, bool StaysAfterExit)> _indicators = [];
    private bool _isReachPointPhaseEntered;

    public IReadOnlyList<IPhaseAction> PhaseCompleteActions { get; set; } = [];

    public override float ImpactToProgress => 0f;

    protected override bool TrackDetails => true;

    public override IEnumerator Clear()
    {
        Exit();
        _indicators.ForEach(static indicator => indicator.Marker.Destroy());
        _indicators.Clear();
        State = MissionState.Initialization;
        yield return null;
    }

    protected override IEnumerator OnPrepare()
    {
        if (_indicators.Count == 0)
        {
            CreateMarkers();
        }

        yield return null;
        State = MissionState.Prepared;
    }

    protected override void OnEnter()
    {
        _isReachPointPhaseEntered = true;
        _indicators.ForEach(static indicator => indicator.Marker.IsActive = true);
        if (!Config.HideMissionIndicator)
        {
            signalBus.Fire(new ShowMissionIndicatorSignal(MissionType.Delivery, Config.TargetPoint, IndicatorType.Delivery));
        }

        _checking.Start(WaitForArrival(spawnPoints.Get(Config.TargetPoint).Transform));
    }

    protected override void OnExit()
    {
        if (_isReachPointPhaseEntered)
        {
            signalBus.Fire(new HideMissionIndicatorSignal(Config.TargetPoint));
        }

        _checking.Stop();
        foreach (var (marker, staysAfterExit) in _indicators)
        {
            marker.IsActive &= staysAfterExit;
        }
    }

    private void CreateMarkers()
    {
        foreach (var indicator in Config.SpawnPointIndicators)
        {
            var point = spawnPoints.Get(Config.TargetPoint);
            var marker = gameObjectFactory.Instantiate(assetDatabase.GetGameObject(indicator.GameObjectAssetId), injectDependencies: true);
            marker.SetPositionAndRotation(point.Position, point.Rotation);
            marker.IsActive = false;
            _indicators.Add((marker, indicator.HideOnClose));
        }
    }

    private IEnumerator WaitForArrival(SceneObject target)
    {
        var wait = Wait.Seconds(CheckIsReachDelay);
        while (!Config.CompleteIfPlayerNearPointOnStart && IsWithinReach(target))
        {
            yield return wait;
        }

        while (!IsWithinReach(target))
        {
            yield return wait;
        }

        _indicators.ForEach(static indicator => indicator.Marker.Get<IPointMarker>()?.OnReached());
        foreach (var action in PhaseCompleteActions)
        {
            action.Invoke();
        }

        State = MissionState.CompleteWithSuccess;
        CompletePhase();
    }

    private bool IsWithinReach(SceneObject target) => playerProvider.IsPlayerExist
        && Vector3.Distance(playerProvider.Player!.Body.Position, target.Position) <= MathF.Max(Config.DetectDistance, MinDistanceToPoint);
}
