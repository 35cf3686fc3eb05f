using Skyline.Content.Characters.Clips;
using Skyline.Movement.States;
using Skyline.World;

namespace Skyline.Content.Heroes.Shared.Movement;

/// <summary>How heroes sit on edges and poles.</summary>
public static class PerchTuning
{
    public static SittingOnPillarStateSettings Make() => new()
    {
        IdleAnimation = Triggers.Perch,
        BlockMovement = true,
        RotationAnimationAngle = 70f,
        RotationAnimationDuration = 0.6f,
        WebHandleLayerMask = [WorldLayers.WebInteraction],
        ZipEdgeJumpOffDistance = 60f,
        ZipEdgeJumpOffMinAngle = 45f,
    };
}
