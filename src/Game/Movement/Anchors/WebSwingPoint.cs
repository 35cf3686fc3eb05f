using System.Numerics;

namespace Skyline.Movement.Anchors;

/// <summary>Where a swing takes hold.</summary>
public readonly record struct WebSwingPoint(Vector3 Position, WebSwingHand Hand);
