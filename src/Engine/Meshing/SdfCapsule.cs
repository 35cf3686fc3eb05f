/*
 * Measures the distance to the closest point on a segment and subtracts the radius interpolated at
 * that point.
 */
using System.Numerics;
using System.Runtime.CompilerServices;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Meshing;

/// <summary>A tapered capsule: fingers, straps, nozzles.</summary>
public sealed class SdfCapsule(Vector3 from, Vector3 to, float fromRadius, float toRadius) : SdfShape
{
    private readonly Vector3 _segment = to - from;
    /// <summary>
    /// The floor avoids 0 / 0 when both ends coincide; t is then 0 and the shape is a sphere of
    /// fromRadius.
    /// </summary>
    private readonly float _square = MathF.Max((to - from).LengthSquared(), 1e-8f);

    public SdfCapsule(Vector3 from, Vector3 to, float radius) : this(from, to, radius, radius)
    {
    }

    /// <summary>
    /// Uses the larger radius at both ends, which also covers the taper.
    /// </summary>
    public override Bounds Bounds { get; } = Bounds.FromPoints([from, to]).Expanded(MathF.Max(fromRadius, toRadius));

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public override float Distance(Vector3 point)
    {
        var t = Math.Clamp(Vector3.Dot(point - from, _segment) / _square, 0f, 1f);
        return Vector3.Distance(point, from + _segment * t) - (fromRadius + (toRadius - fromRadius) * t);
    }
}
