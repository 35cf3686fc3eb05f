using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Bodies;
using Skyline.Utilities.Geometry;

namespace Skyline.Skills.Traversal.Jumping;

/// <summary>Steering of a hero in the air.</summary>
internal static class AirControl
{
    /// <summary>The more the stick points ahead, the nearer to the end of the range.</summary>
    public static float GetTakeOffSpeed(IUnit unit, Vector2 range) =>
        Maths.Lerp(range.X, range.Y, Vector3.Dot(unit.State.MoveDirection.Normalized().ToVector3(), unit.Body.Forward));

    public static void Steer(IUnit unit, SceneObject? camera, float rotateSpeed, float extraSpeed)
    {
        var stick = unit.State.MoveDirection;
        UnitUtils.RotateByInput(unit, stick, camera, rotateSpeed);
        unit.Body.Velocity += stick.ToVector3() * (extraSpeed * Runtime.Current.Clock.FrameUnits);
    }

    public static void LimitHorizontalSpeed(IUnitBody body, float limit) =>
        body.Velocity = Maths.MoveTowards(Vector3.Zero, body.HorizontalVelocity, limit).WithY(body.Velocity.Y);

    /// <summary>Turns a flight to the side, and leaves its speed and rise as they are.</summary>
    public static Vector3 TurnedToward(this Vector3 velocity, Vector3 direction, float mostDegrees)
    {
        var angle = Maths.MoveTowards(0f, Maths.SignedAngle(velocity.Flat(), direction.Flat(), Maths.Up), mostDegrees);
        return Vector3.Transform(velocity, Maths.Euler(0f, angle, 0f));
    }

    /// <summary>Turns a perched hero to where the stick points, or else the camera.</summary>
    public static void FaceOffPillar(IUnit unit, SceneObject? camera)
    {
        var stick = unit.State.StickDirection.ToVector3();
        var facing = (stick.IsZero() ? camera?.Forward ?? Vector3.Zero : stick).Flat();
        if (UnitUtils.HasAttribute(unit, UnitAttributesUtility.OnPillar) && !facing.IsZero())
        {
            unit.Body.Forward = facing.Normalized();
        }
    }
}
