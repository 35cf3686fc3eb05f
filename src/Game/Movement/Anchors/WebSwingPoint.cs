using System.Numerics;

namespace Skyline.Movement.Anchors;

/// <summary>Where a swing takes hold.</summary>
public readonly record struct WebSwingPoint(Vector3 Position, WebSwingHand Hand)
{
    /// <summary>Nothing is there: the strand has to bring along what it hangs from.</summary>
    public bool IsInAir { get; init; }
}
