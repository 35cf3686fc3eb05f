using System.Numerics;

namespace Skyline.Movement.Anchors;

/// <summary>The anchor of a swing.</summary>
public readonly record struct WebSwingPoint(Vector3 Position, WebSwingHand Hand)
{
    /// <summary>No geometry is there: the strand needs its own visible anchor.</summary>
    public bool IsInAir { get; init; }
}
