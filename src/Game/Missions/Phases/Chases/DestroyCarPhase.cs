using System.Collections;
using Skyline.Engine.Core.Reactive;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Campaign;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Events;
using Skyline.Units.Player;
using Skyline.Utilities.Coroutines;
using Skyline.World.Cars;

namespace Skyline.Missions.Phases.Chases;

/// <summary>The aim assistance for shooting at the car.</summary>
public sealed record DestroyCarPhaseConfig(
    string TutorialTag, IReadOnlyList<CharacterId> AvailableCharacters, float TimeFreezeDuration, float TimeUnfreezeDuration,
    float TimeScale) : ChaseCarPhaseConfig(TutorialTag, AvailableCharacters, TimeFreezeDuration, TimeUnfreezeDuration, TimeScale);

/// <summary>Completes when the fleeing car has no health left.</summary>
public sealed class DestroyCarPhase : AbstractPhase<DestroyCarPhaseConfig>
{
    /// <summary>Seconds for which the player watches a shot fly.</summary>
    private const float TimeToEnableIndicator = 2f;

    private readonly IMissionCarsRepository _cars;
    private readonly IPlayerProvider _playerProvider;
    private readonly MissionIndicatorHandler _handler;
    private readonly DestroyCarPhaseAnalytics _analytics;
    private readonly CoroutineContainer _phaseLoop = new();
    private readonly CoroutineContainer _enableIndicator = new();
    private IDisposable? _healthListener;
    private ICar? _hidingFromChaseCar;

    public DestroyCarPhase(
        DestroyCarPhaseConfig config, IMissionCarsRepository cars, IPlayerProvider playerProvider, ICampaignLevelProvider levelProvider,
        MissionIndicatorHandler handler) : base(config)
    {
        _cars = cars;
        _playerProvider = playerProvider;
        _handler = handler;
        _analytics = new DestroyCarPhaseAnalytics(levelProvider, playerProvider);
        handler.SetDestroyCarPhaseAnalytics(_analytics);
        handler.SetTimeValues(config.TimeFreezeDuration, config.TimeUnfreezeDuration, config.TimeScale);
    }

    public override float ImpactToProgress => 1f;

    protected override bool TrackDetails => true;

    public override IEnumerator Clear()
    {
        State = MissionState.Initialization;
        _handler.Clear();
        ClearPhaseState();
        yield return null;
    }

    protected override IReadOnlyDictionary<string, object> GetPhaseDetails() => new Dictionary<string, object>();

    protected override IEnumerator OnPrepare()
    {
        _hidingFromChaseCar = _cars.HidingFromChaseCar;
        _handler.Prepare(_hidingFromChaseCar, Config.TutorialTag, Config.AvailableCharacters);
        yield return null;
    }

    protected override void OnEnter()
    {
        var car = _hidingFromChaseCar ?? throw new InvalidOperationException("A chase needs a fleeing car: spawn it in an earlier phase.");
        _playerProvider.OnSpawnPlayer += PlayerSpawn;
        _analytics.Initialize(car);
        _handler.Start();
        _phaseLoop.Start(ReportDistance());
        _playerProvider.Subscribe<ProjectileToCarStartedSignal>(HandleProjectileToCarStartedSignal);
        _healthListener = car.State.Health.SubscribeEachFrame(HealthChanged);
    }

    protected override void OnExit()
    {
        _handler.Reset();
        ClearPhaseState();
    }

    private void ClearPhaseState()
    {
        _phaseLoop.Stop();
        _enableIndicator.Stop();
        _playerProvider.Unsubscribe<ProjectileToCarStartedSignal>(HandleProjectileToCarStartedSignal);
        _playerProvider.OnSpawnPlayer -= PlayerSpawn;
        _healthListener?.Dispose();
        _healthListener = null;
    }

    private IEnumerator ReportDistance()
    {
        while (true)
        {
            _analytics.CarDistanceReachedAnalytics();
            yield return null;
        }
    }

    private void HealthChanged(int health)
    {
        if (health < 1)
        {
            CarDestroyed();
        }

        if (health != _hidingFromChaseCar!.State.MaxHealth)
        {
            _analytics.CarDamagedAnalytics();
        }
    }

    private void CarDestroyed()
    {
        _handler.Clear();
        _enableIndicator.Stop();
        State = MissionState.CompleteWithSuccess;
        _playerProvider.Player!.State.Attributes.TryRemove(UnitAttributesUtility.CinematicPlaying);
        CompletePhase();
    }

    private void HandleProjectileToCarStartedSignal(ProjectileToCarStartedSignal signal)
    {
        if (signal.TargetTransform == _hidingFromChaseCar!.State.Body)
        {
            _handler.EnableIndicator(false);
            _enableIndicator.Start(CoroutineExtention.WaitAndStart(TimeToEnableIndicator, () => _handler.EnableIndicator(true)));
        }
    }

    private void PlayerSpawn(IUnit player) => _handler.SetMissionIndicatorVisibility(false);
}
