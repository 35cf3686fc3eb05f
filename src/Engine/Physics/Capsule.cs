using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Physics;

/// <summary>A capsule whose axis extends <paramref name="HalfAxis"/> to both sides of the centre; a sphere if that is zero.</summary>
internal readonly record struct Capsule(Vector3 Center, Vector3 HalfAxis, float Radius)
{
    public static Capsule Between(Vector3 from, Vector3 to, float radius) => new((from + to) * 0.5f, (to - from) * 0.5f, radius);

    /// <summary>Half the size of its bounding box.</summary>
    public Vector3 Extents => Vector3.Abs(HalfAxis) + new Vector3(Radius);

    public Bounds Bounds => new(Center - Extents, Center + Extents);

    public Capsule At(Vector3 center) => new(center, HalfAxis, Radius);
}
