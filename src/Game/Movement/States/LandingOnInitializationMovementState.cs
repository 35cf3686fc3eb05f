using System.Numerics;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Movement.States;

/// <summary>Pulls a hero who has just come into the world down to the ground.</summary>
public sealed class LandingOnInitializationMovementState(IUnit unit) : AbstractMovementState(unit)
{
    private const float FallSpeed = 50f;

    public override void Enter()
    {
    }

    public override void Exit() => Body.Velocity = Vector3.Zero;

    protected override void Move(Vector2 moveDirection, Vector2 lookDirection, float speed)
    {
        if (State.IsOnGround)
        {
            Attributes.TryRemove(UnitAttributesUtility.Initialization);
            return;
        }

        Body.Velocity = new Vector3(0f, -FallSpeed, 0f);
        Body.ApplyVelocity(FrameTime);
    }
}
