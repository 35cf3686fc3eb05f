using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Units;
using Skyline.Utilities.Geometry;

namespace Skyline.Skills.Traversal.Jumping;

/// <summary>What a push or the stick can do to a hero who leaves the ground.</summary>
internal static class AirControl
{
    public static void Steer(IUnit unit, SceneObject? camera, JumpSkillModel jump)
    {
        var stick = unit.State.MoveDirection;
        UnitUtils.RotateByInput(unit, stick, camera, jump.RotateSpeed);
        var push = stick.ToVector3() * (jump.JoystickExtraSpeed * Runtime.Current.Clock.FrameUnits);
        unit.Body.Velocity = Push(unit.Body.Velocity, push, jump.HorizontalVelocityLimit);
    }

    /// <summary>Turns a flight to the side, and leaves its speed and rise as they are.</summary>
    public static Vector3 TurnedToward(this Vector3 velocity, Vector3 direction, float mostDegrees)
    {
        var turn = Maths.MoveTowards(0f, Maths.SignedAngle(velocity.Flat(), direction.Flat(), Maths.Up), mostDegrees);
        return Vector3.Transform(velocity, Maths.Euler(0f, turn, 0f));
    }

    /// <summary>Never pushes beyond a speed along the ground, and never takes away what a hero brought along.</summary>
    public static Vector3 Push(Vector3 velocity, Vector3 push, float limit)
    {
        var most = MathF.Max(velocity.Flat().Length(), limit);
        var pushed = velocity + push;
        var ground = pushed.Flat();
        return ground.Length() > most ? (ground.Normalized() * most).WithY(pushed.Y) : pushed;
    }
}
