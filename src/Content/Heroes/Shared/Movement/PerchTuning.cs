using Skyline.Content.Characters.Clips;
using Skyline.Movement.States;
using Skyline.Units;

namespace Skyline.Content.Heroes.Shared.Movement;

/// <summary>How heroes sit on edges and poles.</summary>
public static class PerchTuning
{
    public static SittingOnPillarStateSettings Create() => new()
    {
        IdleAnimation = Triggers.Perch,
        BlockMovement = true,
        RotationAnimationAngle = 70f,
        RotationAnimationDuration = 0.6f,
        WebHandleLayerMask = [WorldLayers.Ledge, WorldLayers.WebInteraction],

        // From any height.
        ZipEdgeJumpOffDistance = 600f,

        // Small, as on a lamp, which has no room for a step, the stick does nothing along the axis.
        ZipEdgeJumpOffMinAngle = 20f,
    };
}
