using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Cameras;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Utilities.Geometry;

namespace Skyline.Movement.States;

/// <summary>A run that grows faster and faster, and harder to turn.</summary>
public sealed class GroundedAccelerationMovementState(
    IUnit unit, GroundedAccelerationMovementSettings settings, ICameraManager cameraManager)
    : AbstractGroundedMovementState(unit, cameraManager)
{
    private float _currentSpeed;
    private float _moveAcceleration;
    private float _stopAcceleration;
    private float _maxAccelerationSpeed;

    protected override CameraType CalmCamera => CameraType.GroundedAccelerated;

    /// <summary>0 at the common run, 1 at the top speed.</summary>
    private float Haste => Maths.InverseLerp(Movement.MaxSpeed, _maxAccelerationSpeed, _currentSpeed);

    public override void Enter()
    {
        base.Enter();
        _maxAccelerationSpeed = settings.MaxSpeed * Movement.SpeedScale;
        _currentSpeed = MathF.Min(Body.HorizontalVelocity.Length(), _maxAccelerationSpeed);
        _moveAcceleration = (settings.MaxSpeed - Movement.RunSpeed) / settings.AccelerationTime;
        _stopAcceleration = settings.MaxSpeed / settings.DeccelerationTime;
    }

    public override void Exit()
    {
        base.Exit();
        UnitUtils.ResetSkinLookDirection(Unit);
        Attributes.TryRemove(UnitAttributesUtility.MovingToWall);
        MovementUtility.RemoveMovingAttribute(State);
        ForgetRequest();
    }

    protected override void Move(Vector2 moveDirection, Vector2 lookDirection, float speed)
    {
        UpdateGround();
        UpdateSpeed(isRunning: !moveDirection.IsZero());
        var pace = Animator.MovementSpeed;
        Walk(Body.Forward * (pace * _currentSpeed), Body.CalculatedMaxFallSpeed);
        if (moveDirection.IsZero() || _currentSpeed == 0f)
        {
            StandStill(moveDirection, pace);
            lookDirection = Body.Forward.ToHorizontalVector2();
        }
        else
        {
            MarkMoving(_currentSpeed);
            var slowdown = settings.AngularSpeedSlowdown * settings.AngularSpeedSlowdownCurve.Evaluate(Haste) + 1f;
            Turn(lookDirection, Stats.RotateAcceleration / slowdown * FrameTime);
        }

        UpdateAnimatorDirection(lookDirection, pace);
    }

    private void UpdateSpeed(bool isRunning)
    {
        var acceleration = !isRunning ? _stopAcceleration
            : _currentSpeed < Movement.MaxSpeed ? Stats.MovementSpeedAcceleration
            : _moveAcceleration;
        _currentSpeed = Maths.MoveTowards(_currentSpeed, isRunning ? _maxAccelerationSpeed : 0f, acceleration * FrameTime);
        Animator.MovementSpeed = _currentSpeed > Movement.MaxSpeed
            ? 1f + Haste
            : Maths.InverseLerp(0f, Movement.MaxSpeed, _currentSpeed);
    }
}
