using System.Numerics;

namespace Skyline.Utilities.Geometry;

/// <summary>All points whose distance to a centre lies between an inner and an outer radius.</summary>
public readonly record struct Ring(Vector3 Center, Vector2 Radius)
{
    public bool Contains(Vector3 point) => Radius.IsBetween(Vector3.Distance(Center, point));
}
