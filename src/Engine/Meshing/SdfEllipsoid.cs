/*
 * Approximates the distance by scaling space so that the ellipsoid becomes a unit sphere, then
 * dividing by the gradient's steepness to return to real units.
 */
using System.Numerics;
using System.Runtime.CompilerServices;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Meshing;

/// <summary>A rotated ellipsoid.</summary>
public sealed class SdfEllipsoid : SdfShape
{
    private readonly Vector3 _center;
    private readonly Vector3 _radii;
    private readonly Quaternion _toLocal;

    public SdfEllipsoid(Vector3 center, Vector3 radii, Quaternion? rotation = null)
    {
        _center = center;
        _radii = radii;
        _toLocal = Quaternion.Conjugate(rotation ?? Quaternion.Identity);
        // The largest radius on every axis holds for any rotation.
        Bounds = new Bounds(center, center).Expanded(MathF.Max(radii.X, MathF.Max(radii.Y, radii.Z)));
    }

    public override Bounds Bounds { get; }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public override float Distance(Vector3 point)
    {
        var scaled = Vector3.Transform(point - _center, _toLocal) / _radii;
        var length = scaled.Length();
        var steepness = (scaled / _radii).Length();
        // The centre would give 0 / 0, so it returns the smallest radius, negated. With radii (1,
        // 2, 1), the point (0, 4, 0) gives 2 * 1 / 1 = 2.
        return steepness < 1e-5f ? -MathF.Min(_radii.X, MathF.Min(_radii.Y, _radii.Z)) : length * (length - 1f) / steepness;
    }
}
