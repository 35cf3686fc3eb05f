using Skyline.Engine.Core.Numerics;

namespace Skyline.World.Crowd.States;

/// <summary>Staggers when the player runs into the pedestrian, and falls when he comes from the air.</summary>
internal sealed class CityCrowdUnitPlayerCollisionState(CityCrowdUnitState state, CityCrowdUnitConfiguration configuration)
    : CityCrowdUnitAbstractState(state, configuration)
{
    private double _collisionExitTime;

    public override void Enter()
    {
        State.IsCollidedWithPlayer = true;
        if (State.IsPlayerInAir)
        {
            _collisionExitTime = Now + Configuration.PlayerAirCollisionStateDuration;
            Trigger(CityCrowdAnimatorHelper.CollisionTop);
            return;
        }

        _collisionExitTime = Now + Configuration.PlayerGroundCollisionStateDuration;
        var isFromRight = Maths.SignedAngle(Transform.Forward, ToPlayer, Maths.Up) > 0f;
        Trigger(isFromRight ? CityCrowdAnimatorHelper.CollisionRight : CityCrowdAnimatorHelper.CollisionLeft);
    }

    public override void OnUpdate() => State.IsCollidedWithPlayer &= Now < _collisionExitTime;

    public override void Exit()
    {
        Stop();
        State.IsCollidedWithPlayer = false;
    }
}
