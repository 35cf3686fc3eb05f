using Skyline.Movement.States;
using Skyline.Presentation.Animation;

namespace Skyline.Content.Movement;

/// <summary>How heroes sit on edges and poles.</summary>
public static class PerchNumbers
{
    public static SittingOnPillarStateSettings Make() => new()
    {
        IdleAnimation = new AnimatorTriggerInfo("Perch"),
        BlockMovement = true,
        RotationAnimationAngle = 70f,
        RotationAnimationDuration = 0.6f,
        ZipEdgeJumpOffDistance = 60f,
        ZipEdgeJumpOffMinAngle = 45f,
    };
}
