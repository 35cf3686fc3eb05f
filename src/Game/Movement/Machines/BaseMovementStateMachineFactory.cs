using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.States;
using Skyline.Utilities.StateMachines;

namespace Skyline.Movement.Machines;

/// <summary>Transition conditions shared by all movement state machines.</summary>
public abstract class BaseMovementStateMachineFactory(IUnit unit) : IMovementStateMachineFactory
{
    protected IUnit Unit { get; } = unit;

    protected IUnitState State => Unit.State;

    protected bool IsLanding => Has(UnitAttributesUtility.Landing);

    protected bool HasActiveReactions => Unit.CombatManager.ReactionManager.HasActive;

    protected bool HasActiveSkills => Unit.CombatManager.ActiveSkills.HasRunningSkill;

    private bool IsJumping =>
        Has(UnitAttributesUtility.PlayingWebJumpAnimation) || Has(UnitAttributesUtility.PlayingJumpAnimation);

    private bool CanMoveOnGround => State.IsOnGround && Unit.CanMove && Unit.Body.Gravity && !HasActiveReactions;

    private bool IsAtWall => State.PrepareForWallRunning || State.IsWallRunning;

    public abstract IMovementStateMachine GetStateMachine(ThirdPersonMovementSettings settings);

    /// <summary>Adds a state's transitions in order of priority.</summary>
    protected static void Connect(
        IMovementStateMachine machine, IBaseState from, params ReadOnlySpan<(IBaseState To, Func<bool> When)> transitions)
    {
        foreach (var (to, when) in transitions)
        {
            machine.AddTransition(from, new Transition(to, when));
        }
    }

    protected bool Has(UnitAttribute attribute) => State.Attributes.Has(attribute);

    protected bool SkillOrReactionRunning() => HasActiveSkills || HasActiveReactions;

    /// <summary>Whether a skill or a reaction moves the body by itself.</summary>
    protected bool CanLaunchEmpty() =>
        SkillOrReactionRunning() && CantMoveDuringSkill() && !IsAtWall && !IsJumping && !IsDead();

    protected bool IsDead() => Has(UnitAttributesUtility.Dead);

    protected bool CanWallRunning() => !HasActiveReactions && Unit.CanMove && State.IsWallRunning;

    protected bool IsWallRunningBegin() => !HasActiveReactions && State.PrepareForWallRunning && !IsLanding;

    protected bool CanRunOnGround() => CanMoveOnGround && !IsAtWall && !State.IsSitting;

    protected bool CanStartLanding() => IsLanding && !SkillOrReactionRunning();

    protected bool CanSit() => CanMoveOnGround && !HasActiveSkills && State.IsSitting;

    protected bool CanExitFromFalling() => SkillOrReactionRunning() && !IsJumping;

    protected bool CanStartFalling() => !IsAtWall && (IsJumping || (!SkillOrReactionRunning() && !State.IsOnGround));

    private bool CantMoveDuringSkill() =>
        Unit.CombatManager.ActiveSkills.RunningSkill is not { } skill || (!skill.AllowRun && !Has(UnitAttributesUtility.ForceMoving));
}
