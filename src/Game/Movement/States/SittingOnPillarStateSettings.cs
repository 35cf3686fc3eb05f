using Skyline.Engine.Physics;
using Skyline.Presentation.Animation;

namespace Skyline.Movement.States;

/// <summary>Sitting on a pole or an edge.</summary>
public sealed class SittingOnPillarStateSettings
{
    public AnimatorTriggerInfo IdleAnimation { get; init; } = new();

    public bool BlockMovement { get; init; }

    public float RotationAnimationAngle { get; init; }

    public float RotationAnimationDuration { get; init; }

    /// <summary>The anchors that can be walked along.</summary>
    public LayerMask WebHandleLayerMask { get; init; }

    public float ZipEdgeJumpOffDistance { get; init; }

    public float ZipEdgeJumpOffMinAngle { get; init; }
}
