using System.Numerics;
using System.Runtime.CompilerServices;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Meshing;

/// <summary>A rotated box with rounded edges.</summary>
public sealed class SdfBox : SdfShape
{
    private readonly Vector3 _center;
    private readonly Vector3 _half;
    private readonly float _rounding;
    private readonly Quaternion _toLocal;

    /// <param name="center">The middle of the box.</param>
    /// <param name="half">Half its size along its own axes.</param>
    /// <param name="rounding">The radius of its edges.</param>
    /// <param name="rotation">Its orientation.</param>
    public SdfBox(Vector3 center, Vector3 half, float rounding = 0.004f, Quaternion? rotation = null)
    {
        _center = center;
        _half = half - new Vector3(rounding);
        _rounding = rounding;
        var orientation = rotation ?? Quaternion.Identity;
        _toLocal = Quaternion.Conjugate(orientation);
        Bounds = new Bounds(-half, half).Transformed(
            Matrix4x4.CreateFromQuaternion(orientation) * Matrix4x4.CreateTranslation(center));
    }

    public override Bounds Bounds { get; }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public override float Distance(Vector3 point)
    {
        var beyond = Vector3.Abs(Vector3.Transform(point - _center, _toLocal)) - _half;
        var inside = MathF.Min(MathF.Max(beyond.X, MathF.Max(beyond.Y, beyond.Z)), 0f);
        return Vector3.Max(beyond, Vector3.Zero).Length() + inside - _rounding;
    }
}
