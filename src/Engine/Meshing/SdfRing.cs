using System.Numerics;
using System.Runtime.CompilerServices;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Meshing;

/// <summary>A rounded band around an axis: collars, cuffs, belts, rims.</summary>
public sealed class SdfRing : SdfShape
{
    private readonly Vector3 _center;
    private readonly Vector2 _radii;
    private readonly Vector2 _half;
    private readonly float _rounding;
    private readonly Quaternion _toLocal;

    /// <param name="center">The middle of the ring.</param>
    /// <param name="radii">From the middle to the band's middle, to the side and to the front.</param>
    /// <param name="half">Half the band's thickness and half its height.</param>
    /// <param name="rotation">Its orientation; it lies flat by default.</param>
    public SdfRing(Vector3 center, Vector2 radii, Vector2 half, Quaternion? rotation = null)
    {
        _center = center;
        _radii = radii;
        _rounding = MathF.Min(half.X, half.Y) * 0.9f;
        _half = half - new Vector2(_rounding);
        _toLocal = Quaternion.Conjugate(rotation ?? Quaternion.Identity);
        Bounds = new Bounds(center, center).Expanded(MathF.Max(radii.X, radii.Y) + half.Length());
    }

    public override Bounds Bounds { get; }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public override float Distance(Vector3 point)
    {
        var local = Vector3.Transform(point - _center, _toLocal);
        var scaled = new Vector2(local.X, local.Z) / _radii;
        var length = scaled.Length();
        var steepness = (scaled / _radii).Length();
        var around = steepness < 1e-5f ? -MathF.Min(_radii.X, _radii.Y) : length * (length - 1f) / steepness;
        var beyond = Vector2.Abs(new Vector2(around, local.Y)) - _half;
        return Vector2.Max(beyond, Vector2.Zero).Length() + MathF.Min(MathF.Max(beyond.X, beyond.Y), 0f) - _rounding;
    }
}
