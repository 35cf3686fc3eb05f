using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Input;
using Skyline.Units;
using Skyline.Utilities.Geometry;

namespace Skyline.Movement.States.Gliding;

/// <summary>
/// A steered descent, whose sink rate the stick and the lift button choose. No hero uses it: Valdric glides by
/// <see cref="ValdricFlightMovementState"/>.
/// </summary>
public sealed class ParachuteMovementState(
    IUnit unit, ParachuteMovementSettings settings, ICameraManager cameraManager, IInputManager inputs)
    : AbstractCanopyMovementState(unit, cameraManager)
{
    private const float TurnThreshold = 0.001f;
    private const float RollDeadZone = 0.1f;

    private bool _isLift;

    public override void Enter()
    {
        base.Enter();
        inputs.States.OnSetState += SetPullState;
        _isLift = false;
    }

    public override void Exit()
    {
        inputs.States.OnSetState -= SetPullState;
        base.Exit();
    }

    protected override void Move(Vector2 moveDirection, Vector2 lookDirection, float speed)
    {
        var (stick, view) = (State.StickDirection.ToVector3(), Runtime.Current.Cameras.Output.Forward);
        var isForward = Vector3.Dot(stick, view) > settings.DotToMoveForward;
        TurnAndRoll(Body.Transform!, (isForward && !stick.IsZero() ? stick : view).Flat().Normalized());

        var rise = !isForward ? -settings.FallFastSpeed : _isLift ? settings.LiftSpeed : -settings.FallSpeed;
        var ahead = stick.IsZero()
            ? Body.Forward.Flat() * settings.MinForwardSpeed
            : Body.Forward * (isForward ? settings.DefaultForwardSpeed : settings.DefaultBackwardSpeed);
        Body.Velocity = Maths.MoveTowards(Body.Velocity, Maths.Up * rise + ahead, settings.VelocityChangeSpeed * FrameTime);
        Animator.MovementSpeed = Body.Velocity.LengthSquared();
        Fly(Body.Velocity);
    }

    private void SetPullState(string action, ButtonState state, float duration)
    {
        if (action == settings.LiftForceSkillModel.SkillFamily)
        {
            _isLift = state is ButtonState.Press or ButtonState.Hold;
        }
    }

    private void TurnAndRoll(SceneObject body, Vector3 facing)
    {
        if (!facing.IsZero() && Vector3.DistanceSquared(facing, body.Forward) > TurnThreshold)
        {
            body.Rotation = Maths.RotateTowards(body.Rotation, Maths.LookRotation(facing), settings.TurnSpeed * FrameTime);
        }

        var side = Vector3.Dot(facing, body.Right);
        var roll = MathF.Abs(side) <= RollDeadZone ? 0f : -MathF.Sign(side) * settings.TargetRoll;
        var rolled = Maths.Euler(Maths.ToEuler(body.LocalRotation) with { Z = roll });
        body.LocalRotation = Maths.RotateTowards(body.LocalRotation, rolled, settings.RollSpeed * FrameTime);
    }
}
