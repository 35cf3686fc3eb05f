using System.Numerics;
using Skyline.Combat.Reactions;
using Skyline.Units;

namespace Skyline.Movement.States;

/// <summary>An enemy that loses the ground falls as if it had been struck down.</summary>
public sealed class StartLandingMovementState(IUnit unit) : AbstractMovementState(unit)
{
    public override void Enter() => Unit.CombatManager.StartReactions(new GravityLandReactionData());

    public override void Exit()
    {
    }

    protected override void Move(Vector2 moveDirection, Vector2 lookDirection, float speed)
    {
    }
}
