using System.Numerics;
using Skyline.Ai.Behaviour;
using Skyline.Ai.Brains;
using Skyline.Ai.Pathing;
using Skyline.Ai.Series;
using Skyline.Ai.Tactics;
using Skyline.Ai.Tactics.Configs;
using Skyline.Ai.Tokens;
using Skyline.Combat.Reactions;
using Skyline.Configuration;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Missions.Flow;
using Skyline.Skills.Framework;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Events;
using Skyline.Utilities.Geometry;

namespace Skyline.Ai;

/// <summary>Drives a unit with enemy AI: owns its behaviour, attack series, tactics and bot. Attached to the unit's body object.</summary>
public sealed class EnemyController : UnitComponent
{
    /// <summary>Metres that count as progress.</summary>
    private const float MinProgress = 0.3f;

    private readonly MovementTacticStateMachine _movementStateMachine = new();
    private readonly DisposableGroup _disposables = new();
    private readonly DisposableGroup _subscriptions = new();
    private MovementTacticFactory _movementTacticsFactory = null!;
    private MovementTacticConfigsPreset _defaultMovementTacticConfigsPreset = null!;
    private SignalBus _signalBus = null!;
    private IActiveEnemyProvider _enemyProvider = null!;
    private IBotsBrainProvider _brainProvider = null!;
    private IGameFeaturesConfiguration _gameFeaturesConfiguration = null!;
    private UnitStateChangeNotifier? _stateChangeNotifier;
    private EnemyBehaviour? _enemyBehaviour;

    /// <summary>A destroyed enemy is disabled at the end of the frame, when its brain may have left the provider.</summary>
    private IBotsBrain? _registeredBrain;

    private (Vector3 Position, double Time) _progress;

    /// <summary>Null for a unit without AI.</summary>
    public EnemyBehaviourConfig? BehaviourConfig { get; private set; }

    public BotGroupId BotGroupId { get; private set; } = new("");

    public BotsBrainId? BotsBrainId { get; private set; }

    public IBot Bot { get; private set; } = null!;

    public EnemyGroupId? EnemyGroup { get; set; }

    public ISeriesSystem? SeriesSystem { get; private set; }

    /// <summary>The behaviour's blackboard; null for a unit without AI.</summary>
    public EnemyBehaviourStateData? Data => _enemyBehaviour?.State;

    /// <summary>While false the enemy stands still and keeps its behaviour state.</summary>
    public bool EnableAI
    {
        get;
        set
        {
            field = value;
            if (value && BehaviourConfig is not null)
            {
                SetRandomMovementTactic(EnemyTactic.Spawning);
            }
        }
    }

    public bool ReadyToAttack =>
        Data is { Target: not null } data
        && data.AllowedToAttackTime < Runtime.Clock.GameTime
        && !Unit.CombatManager.ActiveSkills.HasRunningSkill
        && SeriesSystem!.TryGetAvailableSeries(out _);

    public bool CanEnemyMove =>
        EnableAI && Object.Layer == UnitUtils.EnemyLayer && Unit.CanMove && !Unit.CombatManager.ReactionManager.HasActive;

    public IEnemyMovement EnemyMovement => field ??= CreateMovement();

    public IBotsBrain BotsBrain => _brainProvider.Get(BotsBrainId!);

    public IMovementTactic? MoveTactic => _movementStateMachine.CurrentTactic;

    /// <summary>Seconds for which the enemy has been walking on the spot, held up by whoever or whatever is in its way.</summary>
    public double StallTime => Runtime.Clock.GameTime - _progress.Time;

    /// <summary>The type name of the active behaviour state, for debugging.</summary>
    public string DebugState => _enemyBehaviour?.SM.CurrentState?.GetType().Name ?? "";

    /// <summary>The type name of the current tactic, for debugging.</summary>
    public string? CurrentMoveTactic => MoveTactic?.GetType().Name;

    [Inject]
    public void Construct(
        SignalBus signalBus, IActiveEnemyProvider provider, IBotsBrainProvider brainProvider, IConfigProviderService configProviderService,
        IGameFeaturesConfiguration gameFeaturesConfiguration)
    {
        _signalBus = signalBus;
        _enemyProvider = provider;
        _brainProvider = brainProvider;
        _gameFeaturesConfiguration = gameFeaturesConfiguration;
        _defaultMovementTacticConfigsPreset = configProviderService.Get<MovementTacticConfigsPreset>()!;
        _movementTacticsFactory = new MovementTacticFactory(this);
        Bot = new Bot(brainProvider, this);
    }

    /// <summary>Must be called before the object is first enabled. A null configuration leaves the unit without AI.</summary>
    public void SetSettings(
        EnemyBehaviourConfig? enemyBehaviourConfig, BotsBrainId botsBrainId, EnemyGroupId enemyGroupId, IEnemyFeatures enemyFeatures)
    {
        if (enemyBehaviourConfig is null)
        {
            return;
        }

        SeriesSystem = new SeriesSystem(Unit, enemyBehaviourConfig.Series);
        _stateChangeNotifier = new UnitStateChangeNotifier(Unit, SeriesSystem);
        EnemyGroup = enemyGroupId;
        BotGroupId = enemyBehaviourConfig.GroupId;
        BotsBrainId = botsBrainId;
        BehaviourConfig = enemyBehaviourConfig;
        InitBehaviour(enemyBehaviourConfig, enemyFeatures);
    }

    /// <summary>Where the enemy walks after spawning and returns to after losing its target.</summary>
    public void SetSpawnPosition(Vector3 pointOfInterest, Quaternion rotation)
    {
        Data!.InitialPosition = pointOfInterest;
        Data.InitialRotation = rotation;
    }

    public void SetRandomMovementTactic(EnemyTactic enemyTactic) =>
        _movementStateMachine.SetState(_movementTacticsFactory.Build(GetRandomMovementSettings(enemyTactic)));

    /// <summary>Runs the current tactic for one frame, first picking a new one of the given kind if it is complete.</summary>
    public void WaitTacticLoop(EnemyTactic enemyTactic)
    {
        if (!CanEnemyMove || !Object.IsActiveInScene)
        {
            _movementStateMachine.SetState(null);
            return;
        }

        if (_movementStateMachine.CurrentStateComplete)
        {
            SetRandomMovementTactic(enemyTactic);
        }

        _movementStateMachine.Update(Runtime.Clock.FrameTime);
    }

    public void LookAtTarget()
    {
        if (Data!.Target is { IsExist: true } target)
        {
            Unit.Movement.LookAtTarget(target.Body.Position, ignoreState: false);
        }
    }

    /// <summary>Moves along the horizontal part of a vector, or stops if the unit can't move.</summary>
    public void MoveToDirection(Vector3 vector, bool isRun)
    {
        var canMove = Unit.CanMove;
        Unit.Movement.Move(canMove ? vector.ToHorizontalVector2() : Vector2.Zero, canMove && isRun);
    }

    public void TakeHit() => _enemyBehaviour!.TakeHit();

    public void SetHealth(float amount) => Data!.Health = amount;

    protected override void OnEnabled()
    {
        if (BehaviourConfig is null)
        {
            return;
        }

        Unit.DeathHandler.OnDead += EnemyDead;
        _signalBus.Subscribe<CampaignStateChangedSignal>(GameStarted).AddTo(_subscriptions);
        RegisterBot();
        _enemyProvider.ActivateEnemy(this);
        Unit.Events.Subscribe<TakeDamageSignal>(HandleHit);
        Unit.CombatManager.ReactionManager.ReactionSwitchState += ReactionSetState;
        Unit.State.Health.SubscribeEachFrame(health => SetHealth(health)).AddTo(_disposables);
        Unit.Animator.AnimatorCullingMode =
            _gameFeaturesConfiguration.IsEnemyAnimatorCullingEnabled ? AnimatorCulling.WhenFar : AnimatorCulling.Never;
    }

    protected override void OnDisabled()
    {
        if (BehaviourConfig is null)
        {
            return;
        }

        Unit.DeathHandler.OnDead -= EnemyDead;
        Bot.ForceReturnToken();
        _subscriptions.Dispose();
        _registeredBrain?.RemoveBot(Bot);
        _disposables.Dispose();
        _movementStateMachine.SetState(null);
        _enemyProvider.DisableEnemy(this);
        Unit.Events.Unsubscribe<TakeDamageSignal>(HandleHit);
        Unit.CombatManager.ReactionManager.ReactionSwitchState -= ReactionSetState;
    }

    protected override void OnDestroyed() => _stateChangeNotifier?.Dispose();

    protected override void OnFrame()
    {
        if (!Unit.State.IsMoving || Vector3.Distance(Unit.Body.Position, _progress.Position) >= MinProgress)
        {
            _progress = (Unit.Body.Position, Runtime.Clock.GameTime);
        }

        if (EnableAI)
        {
            _enemyBehaviour?.OnUpdate();
        }
        else
        {
            Unit.Movement.StopMove();
        }
    }

    private void InitBehaviour(EnemyBehaviourConfig config, IEnemyFeatures enemyFeatures)
    {
        _enemyBehaviour = new EnemyBehaviour(config.EnemyBehaviourConfiguration, this, enemyFeatures);
        _enemyBehaviour.State.AttackCooldown = config.AttackSeriesCooldown;
        SetHealth(Unit.State.Health.Value);
        SetSpawnPosition(Object.Position, Object.Rotation);
    }

    private NavMeshMovement CreateMovement()
    {
        var movement = new NavMeshMovement(Unit);
        movement.SetIsSpawnState(() => Data is { IsInitialized: false });
        return movement;
    }

    private IMovementTacticConfig? GetRandomMovementSettings(EnemyTactic enemyTactic) => enemyTactic switch
    {
        EnemyTactic.Wait => BehaviourConfig!.MovementTactics.GetRandomWaitTactic(_defaultMovementTacticConfigsPreset),
        EnemyTactic.ReadyToAttack => BehaviourConfig!.MovementTactics.GetRandomReadyForAttackTactic(_defaultMovementTacticConfigsPreset),
        EnemyTactic.LookAround => BehaviourConfig!.MovementTactics.GetIdleTactic(_defaultMovementTacticConfigsPreset),
        EnemyTactic.Afraid => BehaviourConfig!.MovementTactics.GetAfraidTactic(_defaultMovementTacticConfigsPreset),
        _ => null,
    };

    private void RegisterBot()
    {
        _registeredBrain = BotsBrain;
        _registeredBrain.RegisterBot(Bot);
    }

    private void EnemyDead() => Bot.ForceReturnToken();

    /// <summary>Managers of targets that were added after the bot learn of it this way.</summary>
    private void GameStarted()
    {
        if (EnableAI && IsAlive)
        {
            RegisterBot();
        }
    }

    private void HandleHit(TakeDamageSignal signal)
    {
        if (signal.IsInterrupt && !UnitUtils.HasAttribute(Unit, UnitAttributesUtility.CanAutoMeleeBlock))
        {
            TakeHit();
        }
    }

    private void ReactionSetState(IUnitReaction reaction, SkillStatus status)
    {
        if (status == SkillStatus.Running)
        {
            _movementStateMachine.SetState(null);
        }
    }
}
