using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Units;
using Skyline.Utilities.Geometry;

namespace Skyline.Skills.Traversal.Jumping;

/// <summary>Steering of a hero in the air.</summary>
internal static class AirControl
{
    public static void Steer(IUnit unit, SceneObject? camera, JumpSkillModel jump)
    {
        var stick = unit.State.MoveDirection;
        UnitUtils.RotateByInput(unit, stick, camera, jump.RotateSpeed);
        unit.Body.Velocity += stick.ToVector3() * (jump.JoystickExtraSpeed * Runtime.Current.Clock.FrameUnits);
    }

    /// <summary>Turns a flight to the side, and leaves its speed and rise as they are.</summary>
    public static Vector3 TurnedToward(this Vector3 velocity, Vector3 direction, float mostDegrees)
    {
        var turn = Maths.MoveTowards(0f, Maths.SignedAngle(velocity.Flat(), direction.Flat(), Maths.Up), mostDegrees);
        return Vector3.Transform(velocity, Maths.Euler(0f, turn, 0f));
    }
}
