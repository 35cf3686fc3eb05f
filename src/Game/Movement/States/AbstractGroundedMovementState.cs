using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Cameras;
using Skyline.Units;
using Skyline.Utilities.Geometry;

namespace Skyline.Movement.States;

/// <summary>Base of the ground states: rotation, steps, edges and camera mode.</summary>
public abstract class AbstractGroundedMovementState(IUnit unit, ICameraManager cameraManager) : AbstractMovementState(unit)
{
    protected ICameraManager CameraManager { get; } = cameraManager;

    /// <summary>The camera's mode outside fights.</summary>
    protected virtual CameraType CalmCamera => CameraType.Game;

    protected IUnitMovement Movement => Unit.Movement;

    public override void Enter()
    {
        UpdateGround();
        Attributes.OnAttributesChanged += UpdateCamera;
        UpdateCamera();
    }

    public override void Exit()
    {
        Attributes.OnAttributesChanged -= UpdateCamera;
        UnitUtils.ResetWalkingSurface(Unit);
    }

    public override void OnFixedUpdate() => TrySetWalkingSurface();

    protected void UpdateGround()
    {
        Animator.SetAnimatorBool(UnitAnimatorUtility.IsGroundedParameterHash, State.IsOnGround);
        UnitUtils.ResetSkinLookDirection(Unit);
    }

    protected void MarkMoving(float speed)
    {
        MovementUtility.AddMovingAttribute(State);
        Animator.SetAnimatorBool(UnitAnimatorUtility.IsRunParameterHash, MathF.Abs(speed) >= Stats.RunSpeed);
    }

    /// <summary>
    /// Moves for one frame, pressed down so that slopes and steps don't lift the unit. The press is no part of the body's velocity, or
    /// whoever stands would seem to move.
    /// </summary>
    protected void Walk(Vector3 velocity, float press)
    {
        var start = Body.Position.Y;
        var time = FrameTime * Runtime.Current.Clock.TimeScale;
        var drop = press * time;
        Body.Velocity = velocity;
        Body.Move(velocity * time - Maths.Up * drop);

        // Past an edge nothing stops the pressing: the fall begins at the edge, not a frame's full fall below it.
        if (!Body.IsGrounded && Body.Transform is { } body)
        {
            var pressed = body.Position;
            body.Position = pressed.WithY(start);
            if (!HasLostGround())
            {
                body.Position = pressed;
            }
        }
    }

    protected void Turn(Vector2 lookDirection, float maxDegrees)
    {
        if (Body.Transform is { } body && !lookDirection.IsZero())
        {
            body.Rotation = Maths.RotateTowards(body.Rotation, Maths.LookRotation(lookDirection.ToVector3()), maxDegrees);
        }
    }

    /// <summary>Passes the movement direction, in local space, to the animator.</summary>
    protected void UpdateAnimatorDirection(Vector2 lookDirection, float pace)
    {
        var velocity = Body.Velocity.ToHorizontalVector2();
        var angle = Maths.Angle(velocity.ToVector3(), lookDirection.ToVector3());
        var side = MathF.Sin((angle > 90f ? angle % 90f : angle) * Maths.DegreesToRadians);
        var isLeft = velocity.X * lookDirection.Y - velocity.Y * lookDirection.X < 0f;
        var target = new Vector2(isLeft ? -side : side, angle <= 90f ? 1f : -1f).Normalized();
        var current = Animator.MovementDirection.Normalized();
        Animator.MovementDirection = Vector2.Lerp(current, target, Math.Clamp(Stats.RotateAcceleration * FrameTime, 0f, 1f)) * pace;
    }

    /// <summary>A standing unit looks ahead.</summary>
    protected void StandStill(Vector2 moveDirection, float pace)
    {
        if (!moveDirection.IsZero() || !Animator.MovementDirection.IsZero())
        {
            Animator.MovementDirection = new Vector2(0f, pace);
        }

        MovementUtility.RemoveMovingAttribute(State);
    }

    protected void ForgetRequest()
    {
        State.MoveDirection = State.LookDirection = Vector2.Zero;
        if (Animator is not null)
        {
            StopAnimator();
        }
    }

    private void UpdateCamera() => UseCamera(CameraManager, CalmCamera);
}
