/*
 * Gives the behaviour states a common footing: access to the enemy and its shared data, empty
 * hooks for entering and leaving, and helpers for movement, allies and combat status. A state
 * overrides the hooks it needs and calls the helpers from them. Unless OnUpdate is overridden,
 * each update looks for targets with the short hearing radius and may switch between them.
 * MoveToPosition steers for one frame only, so a state calls it again on each update until
 * FinishMovement tells it that the movement is over.
 */
using System.Numerics;
using Skyline.Ai.Pathing;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Utilities.Geometry;
using Skyline.Utilities.StateMachines;

namespace Skyline.Ai.Behaviour;

/// <summary>Base of the behaviour states: listens for targets unless a state does more.</summary>
public abstract partial class EnemyBehaviourAbstractState(
    EnemyController enemy, EnemyBehaviourStateData state, EnemyBehaviourConfiguration configuration) : IBaseState
{
    protected static double Now => Runtime.Current.Clock.GameTime;

    protected EnemyBehaviourConfiguration Configuration { get; } = configuration;

    protected EnemyController EnemyController { get; } = enemy;

    /// <summary>
    /// The unit and the scene object are taken once, when the state is built, whereas Movement is
    /// asked of the controller on each use.
    /// </summary>
    protected IUnit EnemyUnit { get; } = enemy.Unit;

    protected SceneObject EnemyTransform { get; } = enemy.Object;

    protected EnemyBehaviourStateData State { get; } = state;

    protected IEnemyMovement Movement => EnemyController.EnemyMovement;

    /// <summary>
    /// Squared because hearing compares squared distances, which spares a square root; the default
    /// radius of 3 becomes 9.
    /// </summary>
    protected float MinDetectRadiusSqr => MathUtilities.Sqr(Configuration.MinDetectRadius);

    protected float MaxDetectRadiusSqr => MathUtilities.Sqr(Configuration.MaxDetectRadius);

    public virtual void Enter()
    {
    }

    public virtual void Exit()
    {
    }

    /// <summary>
    /// An override that neither calls this nor DetectTarget leaves the enemy without perception
    /// while its state is active.
    /// </summary>
    public virtual void OnUpdate() => DetectTarget(MinDetectRadiusSqr, changeTargets: true);

    public virtual void OnFixedUpdate()
    {
    }

    /// <summary>Called by <see cref="MoveToPosition"/> when the point is reached or can't be.</summary>
    protected virtual void FinishMovement()
    {
    }

    /// <summary>Passes all known targets on to the allies nearby.</summary>
    protected void NotifyAllies(float radius)
    {
        // A radius of zero or less turns the notification off, and an enemy without a current
        // target tells nothing even if it knows of others.
        if (radius <= 0f || State.Target is null)
        {
            return;
        }

        var allies = EnemyUnit.CombatManager.Allies;
        for (var i = 0; i < allies.Count; i++)
        {
            // The enemy is left out so that it doesn't feed its targets back into its own data;
            // allies without an EnemyController or its data are passed over.
            if (allies[i] != EnemyUnit
                && Vector3.DistanceSquared(allies[i].Body.Position, EnemyTransform.Position) <= radius * radius
                && allies[i].Body.Transform?.Get<EnemyController>()?.Data is { } ally)
            {
                foreach (var target in State.TargetsAround)
                {
                    ally.AddTarget(target);
                }
            }
        }
    }

    /// <summary>The rest of the game reads this attribute as "in combat".</summary>
    protected void SetAgroState(bool isAggroState)
    {
        if (isAggroState)
        {
            EnemyUnit.State.Attributes.TryApply(UnitAttributesUtility.HasAgro);
        }
        else
        {
            EnemyUnit.State.Attributes.TryRemove(UnitAttributesUtility.HasAgro);
        }
    }

    /// <summary>Runs toward a point for this frame.</summary>
    protected void MoveToPosition(Vector3 position, bool lookAtTarget)
    {
        // An enemy that can't move just waits: FinishMovement isn't called, so its state doesn't
        // take the pause for an arrival.
        if (!EnemyUnit.CanMove)
        {
            return;
        }

        var point = Movement.ValidatePoint(position);
        var direction = Movement.GetDirection(Movement.GetNextAgentPosition(point)).ToHorizontalVector2();
        if (!Movement.IsPathComplete || Vector3.DistanceSquared(EnemyTransform.Position, point) <= EnemyUnit.Body.Radius)
        {
            // This is reached again on each call while the condition holds, so an override has to
            // bear being called repeatedly. No move is ordered in such a frame.
            FinishMovement();
        }
        else if (lookAtTarget && State.Target is { IsExist: true } target)
        {
            // The look direction is separate from the running direction, so the enemy can follow a
            // path around an obstacle while facing its target.
            var look = (target.Body.Position - EnemyTransform.Position).ToHorizontalVector2().Normalized();
            EnemyUnit.Movement.MoveAndLook(direction, look, isRun: true);
        }
        else
        {
            EnemyUnit.Movement.Move(direction, isRun: true);
        }
    }

    /// <summary>Lets the enemy pass through standing allies, bosses excepted.</summary>
    protected void SetCollisionIgnore(bool ignore)
    {
        var allies = EnemyUnit.CombatManager.Allies;
        for (var i = 0; i < allies.Count; i++)
        {
            // Allies on the move or without a character controller are skipped, as is the enemy
            // itself, which may be among its own allies.
            if (allies[i] is { State.IsMoving: false, Body.CharacterController: { } other } ally
                && ally != EnemyUnit
                && !UnitUtils.HasAttribute(ally, UnitAttributesUtility.Boss))
            {
                EnemyUnit.Body.CharacterController?.Ignore(other, ignore);
            }
        }
    }
}
