/*
 * Builds the state machine that drives one enemy, with transition conditions that read the shared
 * state data and the controller anew at each check. The constructor wires everything once; after
 * that OnUpdate advances the machine, and TakeHit only raises a flag that a transition reads. The
 * usual path leads from spawning over searching, targetFound and wait to readyToAttack and attack.
 * When the target is lost, the path leads over targetLost and lookAround back to the spawn point,
 * and a new target on the way leads to targetFound.
 */
using Skyline.Ai.Behaviour.States;
using Skyline.Ai.Tokens;
using Skyline.Engine.Core;
using Skyline.Utilities.StateMachines;

namespace Skyline.Ai.Behaviour;

/// <summary>An enemy's behaviour states and the transitions between them.</summary>
public sealed class EnemyBehaviour
{
    private readonly EnemyController _enemyController;

    public EnemyBehaviour(EnemyBehaviourConfiguration configuration, EnemyController enemyController, IEnemyFeatures features)
    {
        _enemyController = enemyController;
        Configuration = configuration;
        // Has to be set before AddStates, which hands this one object to each state; the states
        // and the conditions share what they know through it.
        State = new EnemyBehaviourStateData(features);
        AddStates(enemyController);
    }

    public EnemyBehaviourStateMachine SM { get; } = new();

    public EnemyBehaviourStateData State { get; }

    public EnemyBehaviourConfiguration Configuration { get; }

    private static double Now => Runtime.Current.Clock.GameTime;

    public void OnUpdate() => SM.OnUpdate();

    public void TakeHit() => State.TakeHit = true;

    private void AddStates(EnemyController enemy)
    {
        var dead = new EnemyBehaviourDeadState(enemy, State, Configuration);
        var afraid = new EnemyBehaviourAfraidState(enemy, State, Configuration);
        var targetChanged = new EnemyBehaviourTargetChangedState(enemy, State, Configuration);
        var spawning = new EnemyBehaviourSpawningState(enemy, State, Configuration);
        var attack = new EnemyBehaviourAttackState(enemy, State, Configuration);
        var takeHit = new EnemyBehaviourTakeHitState(enemy, State, Configuration);
        var backToSpawnPoint = new EnemyBehaviourBackToSpawnPointState(enemy, State, Configuration);
        var lookAround = new EnemyBehaviourLookAroundState(enemy, State, Configuration);
        var readyToAttack = new EnemyBehaviourReadyToAttackState(enemy, State, Configuration);
        var searching = new EnemyBehaviourSearchingForTargetState(enemy, State, Configuration);
        var targetFound = new EnemyBehaviourTargetFoundState(enemy, State, Configuration);
        var targetLost = new EnemyBehaviourTargetLostState(enemy, State, Configuration);
        var wait = new EnemyBehaviourWaitState(enemy, State, Configuration);

        // These five have no source state, so they can interrupt whatever the enemy is doing. Dead
        // and afraid get no outgoing transition of their own below.
        FromAny(dead, IsDead);
        FromAny(afraid, () => State.IsAfraid);
        FromAny(targetChanged, () => State.IsTargetChanged);
        FromAny(spawning, IsSpawning);
        FromAny(takeHit, () => State.TakeHit);

        Connect(spawning, searching, () => State.IsInitialized);
        Connect(wait, readyToAttack, IsReady);
        Connect(wait, targetLost, IsTargetLost);
        Connect(readyToAttack, targetLost, IsTargetLost);
        // A token of any status is enough to enter attack. If the token goes away, an enemy that
        // is still ready steps back to readyToAttack, and one that isn't goes to wait.
        Connect(readyToAttack, attack, HasToken);
        Connect(attack, readyToAttack, () => !HasToken() && IsReady());
        Connect(attack, targetLost, IsTargetLost);
        Connect(attack, wait, ReadyToWait);
        // ReadyToWait demands that the enemy isn't ready, so this condition and the next can't
        // both hold. With a token that is Ready but an enemy that isn't, neither holds and takeHit
        // goes on.
        Connect(takeHit, wait, ReadyToWait);
        Connect(takeHit, attack, IsReady);
        Connect(backToSpawnPoint, targetFound, HasTarget);
        Connect(backToSpawnPoint, searching, () => State.IsReachPoint);
        Connect(lookAround, targetFound, HasTarget);
        Connect(lookAround, backToSpawnPoint, CanReturnToSpawn);
        Connect(searching, targetFound, HasTarget);
        Connect(targetLost, targetFound, HasTarget);
        Connect(targetLost, lookAround, () => State.IsReachPoint);
        Connect(targetFound, wait, HasTarget);

        // A target can vanish in the one frame that this state lasts, and nothing else would lead out of it.
        Connect(targetFound, targetLost, () => !HasTarget());
        Connect(targetChanged, wait, HasTarget);
        Connect(targetChanged, targetLost, () => !State.IsTargetChanged);
    }

    private void FromAny(IBaseState to, Func<bool> condition) => SM.AddAnyTransition(new Transition(to, condition));

    private void Connect(IBaseState from, IBaseState to, Func<bool> condition) => SM.AddTransition(from, new Transition(to, condition));

    private bool IsDead() => State.Health <= 0f;

    private bool IsSpawning() => !State.IsInitialized;

    private bool IsReady() => _enemyController.ReadyToAttack;

    private bool HasToken() => _enemyController.Bot.Token is not null;

    private bool HasTarget() => State.IsTargetFound;

    /// <summary>
    /// Losing the target isn't enough to break off: AllowedToAttackTime must have passed and no
    /// skill may be running, so an attack under way isn't cut short.
    /// </summary>
    private bool IsTargetLost() =>
        State.IsTargetLost && State.AllowedToAttackTime < Now && !_enemyController.Unit.CombatManager.ActiveSkills.HasRunningSkill;

    /// <summary>
    /// Without a token the status is null, which differs from Ready, so a missing token counts like
    /// one that isn't Ready yet.
    /// </summary>
    private bool ReadyToWait() => _enemyController.Bot.Token?.Status != AttackTokenStatus.Ready && !IsReady();

    /// <summary>
    /// The comparison is strict: with a target lost at 20 s and a stand time of 3 s, this is still
    /// false at 23 s and true just after.
    /// </summary>
    private bool CanReturnToSpawn() => !HasTarget() && State.TargetLostTime + Configuration.EnemyStandTime < Now;
}
