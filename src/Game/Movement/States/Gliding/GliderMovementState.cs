using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Cameras;
using Skyline.Units;

namespace Skyline.Movement.States.Gliding;

/// <summary>
/// A glide by forces: gravity, thrust, drag, lift and the stick. No hero uses it: Valdric glides by <see cref="ValdricFlightMovementState"/>.
/// </summary>
public sealed class GliderMovementState(IUnit unit, GliderMoveStateSettings settings, ICameraManager cameraManager)
    : AbstractCanopyMovementState(unit, cameraManager)
{
    /// <summary>The squared sideways input up to which the body doesn't bank.</summary>
    private const float BankDeadZone = 0.1f;

    private Vector3 _cachedUp = Maths.Up;

    protected override void Move(Vector2 moveDirection, Vector2 lookDirection, float speed)
    {
        var (body, stick) = (Body.Transform!, State.PureStickDirection);
        var heading = Body.Forward.Flat();
        var input = Maths.Up * stick.Y + Vector3.Cross(Maths.Up, heading.Normalized()) * stick.X;
        var gravity = -Maths.Up * (Unit.Settings.GravityAcceleration * settings.GravityScale * body.Up.Y);
        var pull = Body.Forward * settings.BasePullForce + heading * (MathF.Max(input.Y, 0f) * settings.InputPullForce);
        var air = GetDrag(body.Up) + (input.Y < 0f ? Vector3.Zero : GetLift(body.Up));
        Tilt(body, input);

        input.Y *= input.Y < 0f ? settings.DownPullForce : 1f;
        Body.Velocity = Limit(Body.Velocity + (input + gravity + pull + air) * FrameTime);
        Animator.MovementSpeed = Body.Velocity.LengthSquared();
        Body.ApplyGravity(FrameTime);
        Fly(Body.Forward);
    }

    private Vector3 GetDrag(Vector3 up)
    {
        var flow = -Body.Velocity.Normalized();
        var coefficient = Maths.Lerp(settings.ShapeDragMaxCoefficient, settings.ShapeDragMinCoefficient, MathF.Abs(Vector3.Dot(flow, up)));
        return flow * (0.5f * settings.AirDensity * coefficient * Body.Velocity.LengthSquared());
    }

    private Vector3 GetLift(Vector3 up) =>
        up * (0.5f * settings.WingsLift * settings.AirDensity * Maths.ProjectOnPlane(Body.Velocity, up).LengthSquared());

    private Vector3 Limit(Vector3 velocity)
    {
        velocity.Y = MathF.Max(velocity.Y, -Body.CalculatedMaxFallSpeed);
        return Maths.MoveTowards(Vector3.Zero, velocity, settings.MaxSpeed);
    }

    private void Tilt(SceneObject body, Vector3 input)
    {
        var (up, rate) = input.IsZero() ? (Maths.Up, settings.UpVectorResetSpeed) : (GetBankedUp(body, input), settings.UpVectorTurnSpeed);
        _cachedUp = Maths.MoveTowards(_cachedUp, up, rate * FrameTime);
        if (!Body.Velocity.IsZero())
        {
            body.Rotation = Maths.LookRotation(Body.Velocity, _cachedUp);
        }
    }

    private static Vector3 GetBankedUp(SceneObject body, Vector3 input)
    {
        var side = Vector3.Dot(input, body.Right);
        var bank = side * side <= BankDeadZone ? 0f : -MathF.Sign(side) * Maths.Angle(input, body.Forward);

        // A fraction of the bank in each frame, so that it builds up while the stick is held.
        var degrees = bank * Maths.DegreesToRadians;
        return Vector3.Transform(Maths.Up, body.Rotation * Maths.Euler(0f, 0f, degrees));
    }
}
