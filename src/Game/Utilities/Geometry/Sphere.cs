using System.Numerics;

namespace Skyline.Utilities.Geometry;

/// <summary>All points within a distance of a centre.</summary>
public readonly record struct Sphere(Vector3 Center, float Radius)
{
    public bool Contains(Vector3 point) => Vector3.Distance(Center, point) <= Radius;
}
