using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Units;
using Skyline.Units.Bodies;

namespace Skyline.Movement.States.Gliding;

/// <summary>How wing flight handles. Angles are degrees from straight up; "by speed" is by horizontal speed over the maximum.</summary>
public sealed class ValdricFlightMovementSettings
{
    /// <summary>Swaps climbing and diving.</summary>
    public bool InvertPullControl { get; init; }

    /// <summary>How fast a turn brightens the outer wing's trail, per second.</summary>
    public float RollTrailEffectChangeSpeed { get; init; } = 1f;

    /// <summary>The body's roll in a turn.</summary>
    public float TargetRoll { get; init; } = 25f;

    /// <summary>Degrees per second.</summary>
    public float RollSpeed { get; init; } = 1f;

    /// <summary>Degrees per second.</summary>
    public float TurnSpeed { get; init; }

    /// <summary>Scales the two gravity curves; their product is added to the vertical speed in 1/60 s.</summary>
    public float Acceleration { get; init; }

    public float MaxSpeed { get; init; }

    public Curve GravityByAngle { get; init; } = new();

    public Curve GravityByHorizontalVelocity { get; init; } = new();

    /// <summary>Extra sinking in metres per second.</summary>
    public float DownForce { get; init; }

    public Curve DownForceByAngle { get; init; } = new();

    /// <summary>How much of the vertical input counts; at 0 the hero stalls straight down.</summary>
    public Curve VerticalDirectionBySpeed { get; init; } = new();

    /// <summary>How closely velocity and direction follow the input.</summary>
    public Curve InputPowerBySpeed { get; init; } = new();

    /// <summary>From the stick's forward value to how steeply the hero dives.</summary>
    public Curve AngleOfAttackByInput { get; init; } = new();

    public Curve AnimationBySpeed { get; init; } = new();

    public Curve AnimationTiltByAngle { get; init; } = new();

    /// <summary>The blend rate of the animator's direction, per second.</summary>
    public float AnimationChangeSpeed { get; init; } = 1f;

    /// <summary>From the stick's sideways value to the sideways input.</summary>
    public Curve XAxisProgress { get; init; } = new();

    /// <summary>The angles that count as level flight.</summary>
    public Vector2 HorizontalAnglesRange { get; init; }

    /// <summary>The share of the maximum speed to which a long level flight settles.</summary>
    public float HorizontalVelocityScale { get; init; }

    /// <summary>Seconds of level flight before the speed settles.</summary>
    public float DurationToStartClampVelocity { get; init; }

    /// <summary>How fast it settles, in m/s².</summary>
    public float VelocityNormalizeSpeed { get; init; }

    public float MinimalHorizontalSpeedOnStart { get; init; }

    public bool IsUnitHorizontal(float angle) =>
        angle >= MathF.Min(HorizontalAnglesRange.X, HorizontalAnglesRange.Y)
        && angle <= MathF.Max(HorizontalAnglesRange.X, HorizontalAnglesRange.Y);

    public (Vector3 Velocity, Vector3 Direction) GetSpeedAndDirection(
        IUnit unit, Vector3 targetDirection, float angle, float horizontalMovementDuration)
    {
        var speed = unit.Body.HorizontalVelocity.Length();
        return (
            GetVelocity(unit.Body, horizontalMovementDuration >= DurationToStartClampVelocity, speed, angle),
            GetTargetDirection(targetDirection, unit.Body.Velocity, speed));
    }

    public float GetDownForce(float angle) => DownForceByAngle.Evaluate(angle) * DownForce;

    public float GetAnimationTilt(Vector3 bodyForward) => AnimationTiltByAngle.Evaluate(Maths.Angle(bodyForward, Maths.Up));

    public float GetAnimatorMoveSpeed(Vector3 velocity) => AnimationBySpeed.Evaluate(velocity.Flat().Length() / MaxSpeed);

    private static Vector3 Shorten(Vector3 vector, float length) => Maths.MoveTowards(Vector3.Zero, vector, length);

    private Vector3 GetVelocity(IUnitBody body, bool settles, float horizontalSpeed, float angle)
    {
        var clock = Runtime.Current.Clock;
        var ahead = body.Forward * body.Velocity.Length();
        if (settles)
        {
            ahead = Maths.MoveTowards(ahead, Shorten(ahead, MaxSpeed * HorizontalVelocityScale), VelocityNormalizeSpeed * clock.FrameTime);
        }

        var gravity = Maths.Up * (GetTargetGravity(angle, horizontalSpeed) * clock.FrameUnits);
        return Shorten(Vector3.Lerp(body.Velocity, ahead, GetInputPower(horizontalSpeed)) + gravity, MaxSpeed);
    }

    private Vector3 GetTargetDirection(Vector3 input, Vector3 velocity, float horizontalSpeed)
    {
        var lift = Math.Clamp(VerticalDirectionBySpeed.Evaluate(horizontalSpeed / MaxSpeed), 0f, 1f);
        return Vector3.Lerp(velocity.Normalized(), input.WithY((input.Y + 1f) * lift - 1f).Normalized(), GetInputPower(horizontalSpeed));
    }

    private float GetTargetGravity(float angle, float horizontalSpeed) =>
        GravityByAngle.Evaluate(angle) * GravityByHorizontalVelocity.Evaluate(horizontalSpeed / MaxSpeed) * Acceleration;

    private float GetInputPower(float horizontalSpeed) => Math.Clamp(InputPowerBySpeed.Evaluate(horizontalSpeed / MaxSpeed), 0f, 1f);
}
