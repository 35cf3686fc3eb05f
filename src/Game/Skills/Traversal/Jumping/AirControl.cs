using Skyline.Engine.Running;
using Skyline.Engine.Scenes;
using Skyline.Units;
using Skyline.Utilities.Geometry;

namespace Skyline.Skills.Traversal.Jumping;

/// <summary>What the stick can do to a hero who rises from a jump.</summary>
internal static class AirControl
{
    public static void Steer(IUnit unit, SceneObject? camera, JumpSkillModel jump)
    {
        var stick = unit.State.MoveDirection;
        UnitUtils.RotateByInput(unit, stick, camera, jump.RotateSpeed);
        unit.Body.Velocity += stick.ToVector3() * (jump.JoystickExtraSpeed * Runtime.Current.Clock.FrameUnits);
    }
}
