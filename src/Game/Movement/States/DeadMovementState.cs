using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Movement.States;

/// <summary>Lets a dead body drop to the ground and lie there; the living pass through it.</summary>
public sealed class DeadMovementState(IUnit unit) : AbstractMovementState(unit)
{
    private const float GroundDistance = 0.5f;

    private bool _isLanded;

    public override void Enter()
    {
        MovementUtility.RemoveMovingAttribute(State);
        Attributes.TryRemove(UnitAttributesUtility.FloatInAir);
        StopAnimator();
        UnitUtils.UseSkillLayer(Body);
        _isLanded = false;
    }

    public override void Exit() => UnitUtils.RestoreLayer(Unit);

    public override void OnFixedUpdate()
    {
        if (!_isLanded)
        {
            Body.ApplyGravity(Runtime.Current.Clock.StepTime);
        }
    }

    protected override void Move(Vector2 moveDirection, Vector2 lookDirection, float speed)
    {
        if (_isLanded && !HasLostGround())
        {
            return;
        }

        var down = -Body.Transform!.Up;
        _isLanded = Unit.Detector.HasRayHit(new Ray(Body.Position, down), GroundDistance, Layers.WalkableLayer);
        if (_isLanded)
        {
            // Near enough to lie, but not to hang in the air.
            Body.Move(down * GroundDistance);
            return;
        }

        Body.Velocity = new Vector3(0f, Body.Velocity.Y, 0f);
        Body.ApplyVelocity(FrameTime);
    }
}
