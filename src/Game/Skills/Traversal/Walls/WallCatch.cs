using Skyline.Engine.Physics;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Skills.Traversal.Walls;

/// <summary>Hands a hero whom a skill carries through the air over to a run on the wall that he meets.</summary>
internal static class WallCatch
{
    /// <summary>At a wall ahead or to either side.</summary>
    public static bool TryAround(IUnit unit) =>
        MayRun(unit) && unit.Detector.IsAvailableWallRunning() is (true, var wall) && Try(unit, wall);

    /// <summary>Only at a wall ahead: who jumps along a house doesn't mean it.</summary>
    public static bool TryAhead(IUnit unit) => MayRun(unit) && unit.Detector.HasWallForward(out var wall) && Try(unit, wall);

    private static bool MayRun(IUnit unit) =>
        unit.Animator.IsExist
        && unit.Movement.Settings.EnableWallRunning
        && !unit.State.Attributes.Has(UnitAttributesUtility.WallRunningDisabled);

    private static bool Try(IUnit unit, in CastHit wall)
    {
        if (wall.Object.Tag == WorldLayers.UnwalkableTag)
        {
            return false;
        }

        unit.State.Attributes.TryApply(UnitAttributesUtility.BeginWallRunning);
        return true;
    }
}
