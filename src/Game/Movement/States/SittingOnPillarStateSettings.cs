using Skyline.Presentation.Animation;

namespace Skyline.Movement.States;

/// <summary>Sitting on a pole or an edge.</summary>
public sealed record SittingOnPillarStateSettings
{
    public AnimatorTriggerInfo IdleAnimation { get; init; } = new();

    public bool BlockMovement { get; init; }

    public float RotationAnimationAngle { get; init; }

    public float RotationAnimationDuration { get; init; }

    /// <summary>The names of the layers whose anchors can be walked along.</summary>
    public string[] WebHandleLayerMask { get; init; } = [];

    public float ZipEdgeJumpOffDistance { get; init; }

    public float ZipEdgeJumpOffMinAngle { get; init; }
}
