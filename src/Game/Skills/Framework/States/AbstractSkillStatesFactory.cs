/*
 * Creates a new state object for each request, bound to the unit given to the constructor.
 * GetState passes the simple name of the type to Make, whose switch picks the constructor, and
 * casts the result back to the type asked for.
 */
using Skyline.Units;

namespace Skyline.Skills.Framework.States;

/// <inheritdoc cref="ISkillStatesFactory"/>
public abstract class AbstractSkillStatesFactory(IUnit unit) : ISkillStatesFactory
{
    public TState GetState<TState>()
        where TState : IExitableState => (TState)Make(typeof(TState).Name);

    /// <summary>
    /// A new state type needs an arm here, or entering it throws. The name has no namespace, so
    /// another type of the same name would get this one's object and fail in the cast.
    /// </summary>
    private IExitableState Make(string state) => state switch
    {
        nameof(PlayAnimation) => new PlayAnimation(unit.Animator),
        nameof(TurnToTarget) => new TurnToTarget(unit),
        nameof(TurnToPositionState) => new TurnToPositionState(unit),
        nameof(RotateUnitState) => new RotateUnitState(unit),
        nameof(SlideToPositionState) => new SlideToPositionState(unit),
        nameof(ReactionState) => new ReactionState(),
        nameof(MoveToCameraState) => new MoveToCameraState(unit),
        nameof(DamageAnimation) => new DamageAnimation(unit),
        nameof(JumpAnimation) => new JumpAnimation(unit),
        nameof(DashState) => new DashState(unit),
        nameof(CurveJumpState) => new CurveJumpState(unit),
        nameof(JumpToTargetState) => new JumpToTargetState(unit),
        _ => throw new NotImplementedException($"The state type {state} is not supported yet."),
    };
}
