/*
 * Ties a car's shared State to the state machine that drives it and to its wheels, signals, web
 * handle and health. Setup has a fixed order: the injected Construct stores the services and the
 * body, the second Construct applies a configuration and builds the state machine, and Initialize
 * puts the car on a road and restarts that machine. After that, OnUpdate and OnFixedUpdate step
 * the machine, then refresh the wheels and the signals from the outcome. Damage only lowers the
 * health in State; the explosion follows from observing it.
 */
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Configuration.Missions;
using Skyline.Movement.Anchors;
using Skyline.Presentation.Effects;
using Skyline.Units;
using Skyline.Units.Player;
using Skyline.Utilities.Diagnostics;
using Skyline.World.Cars.Parts;
using Skyline.World.Cars.States;
using Skyline.World.Roads;

namespace Skyline.World.Cars;

/// <summary>A car in the scene: its blackboard, its state machine and its visible parts.</summary>
public sealed class CarController : Component, ICar
{
    private IRoadsSystemService _roadsSystemService = null!;
    private EffectsPoolsManger _effectsPoolsManger = null!;
    private IPlayerProvider _playerProvider = null!;
    private ICarChaseMissionConfiguration _carChaseMissionConfiguration = null!;
    private CarStateMachine _stateMachine = null!;
    private IDisposable? _healthObserver;
    /// <summary>
    /// What the signals show now, so that they are switched only on a change.
    /// </summary>
    private SignalType _shownSignal = SignalType.None;

    public required SceneObject RaycastAnchor { get; init; }

    public required WheelRotator WheelRotator { get; init; }

    public EnemyDetector? EnemyDetector { get; init; }

    public CarSignals[] Signals { get; init; } = [];

    public string Id => Object.Name;

    /// <summary>
    /// Searched for on first use and then cached. It is null once the car is destroyed, so callers
    /// must check it.
    /// </summary>
    public WebHandle? Handle => IsAlive ? field ??= Object.GetInChildren<WebHandle>(includeInactive: true) : null;

    /// <summary>
    /// Falls back to Base until a configuration is set, since MaskChanged is subscribed before that
    /// and reads this.
    /// </summary>
    public CarType Type => Configuration?.Type ?? CarType.Base;

    public CarConfiguration Configuration { get; private set; } = null!;

    public CarState State { get; } = new();

    public bool IsExist => IsAlive;

    public string StateName => _stateMachine.ToString();

    [Inject]
    public void Construct(
        IRoadsSystemService roadsSystemService, EffectsPoolsManger effectsPoolsManger, IPlayerProvider playerProvider,
        ICarChaseMissionConfiguration carChaseMissionConfiguration)
    {
        _roadsSystemService = roadsSystemService;
        _effectsPoolsManger = effectsPoolsManger;
        _playerProvider = playerProvider;
        _carChaseMissionConfiguration = carChaseMissionConfiguration;
        State.Body = Object;
        State.RaycastAnchor = RaycastAnchor;
        roadsSystemService.OnMaskChanged += MaskChanged;
    }

    public void Construct(CarConfiguration configuration)
    {
        Configuration = configuration;
        EnemyDetector?.Initialize(configuration);
        WheelRotator.Initialize(State, configuration);
        State.Detectors = new CarDetectors(configuration);
        State.StopForceProgression = configuration.StopForceProgression;
        // The maximum comes first, because ResetHealth copies it. Health is observed only
        // afterwards, when it has left its initial 0.
        State.SetMaxHealth(configuration.Health);
        State.ResetHealth();
        _healthObserver = State.Health.Subscribe(HealthChanged);
        Handle?.Type = configuration.IsMissionHandleType ? WebHandleType.MissionCar : WebHandleType.Car;
        if (configuration.IsMissionHandleType)
        {
            // The event covers a hero who spawns later, and the direct call one who is already
            // there.
            _playerProvider.OnSpawnPlayer += SizeHandleFor;
            SizeHandleFor(_playerProvider.Player);
        }

        // Comes last, so that the context receives a car whose configuration, detectors and health
        // are set.
        _stateMachine = new CarStateMachine(new CarContext(this, WheelRotator, _roadsSystemService));
    }

    public void Initialize(Road road, int lane, float distanceToNextRoad)
    {
        // The road data must be in State before the restart, so that the machine starts out on the
        // new road.
        State.CurrentRoad = road;
        State.CurrentLane = lane;
        State.InitialDistanceToNextPoint = distanceToNextRoad;
        _stateMachine.Restart();
    }

    public void OnUpdate()
    {
        _stateMachine.OnUpdate();
        WheelRotator.UpdateRotation();
    }

    public void OnFixedUpdate()
    {
        _stateMachine.OnFixedUpdate();
        SetActiveSignals(State.CurrentSignal);
    }

    /// <summary>A projectile or a thrown object costs one point of health, whatever its damage.</summary>
    public void TakeShot()
    {
        TakeDamage(1);
        DevLogs.Log($"Shoot to car: {State.Health.Value}/{State.MaxHealth}");
    }

    /// <summary>Health ends at 0, so a wreck explodes only once.</summary>
    public void TakeDamage(int points) => State.Health.Value = Math.Max(State.Health.Value - points, 0);

    public void SetActive(bool isActive) => Object.IsActive = isActive;

    /// <summary>
    /// Can be called repeatedly. Observation of health ends first, and the crash flag tells those
    /// who still hold State that the car is gone.
    /// </summary>
    public void Destroy()
    {
        if (IsAlive)
        {
            _healthObserver?.Dispose();
            State.IsCrashed = true;
            Object.Destroy();
        }
    }

    protected override void OnDestroyed()
    {
        // The services may be null here if the car is destroyed before injection. Unsubscribing
        // keeps them from calling a destroyed car; it does nothing if the handle was not
        // subscribed.
        _healthObserver?.Dispose();
        _roadsSystemService?.OnMaskChanged -= MaskChanged;
        _playerProvider?.OnSpawnPlayer -= SizeHandleFor;
    }

    /// <summary>
    /// Changes for other types leave a flag that is already set as it is; State.Reset clears it.
    /// </summary>
    private void MaskChanged(CarType carType) => State.MaskWasUpdated |= carType == Type;

    private void HealthChanged(int health)
    {
        // A car configured with no health sits at 0 from the start, and doesn't explode for it.
        if (health == 0 && State.MaxHealth > 0)
        {
            _effectsPoolsManger.RetrieveElement<EffectPoolableElement>(
                Configuration.ExplosionEffect, effect => effect.Object.Position = Object.Position + Maths.Up);
        }
    }

    private void SizeHandleFor(IUnit? player)
    {
        // Without a hero's preset or a spherical collider, the handle keeps its size.
        if (player?.Stats.Preset is { } preset && Handle?.Collider is SphereCollider sphere)
        {
            sphere.Radius = _carChaseMissionConfiguration.GetWebHandleSizeForCharacter(preset.Id);
        }
    }

    private void SetActiveSignals(SignalType type)
    {
        if (type == _shownSignal)
        {
            return;
        }

        _shownSignal = type;
        // A type that no group has, switches all of them off.
        foreach (var signals in Signals)
        {
            signals.Signals.SetState(signals.Type == type);
        }
    }
}
