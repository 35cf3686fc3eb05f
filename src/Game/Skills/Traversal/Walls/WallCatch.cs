using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Skills.Traversal.Walls;

/// <summary>Hands a hero whom a skill carries through the air over to a run on the wall that he meets.</summary>
internal static class WallCatch
{
    /// <summary>At a wall ahead or to either side.</summary>
    public static bool TryAround(IUnit unit)
    {
        if (!unit.Animator.IsExist
            || !unit.Movement.Settings.EnableWallRunning
            || unit.State.Attributes.Has(UnitAttributesUtility.WallRunningDisabled)
            || unit.Detector.IsAvailableWallRunning() is not (true, var wall)
            || wall.Object.Tag == WorldLayers.UnwalkableTag)
        {
            return false;
        }

        unit.State.Attributes.TryApply(UnitAttributesUtility.BeginWallRunning);
        return true;
    }
}
