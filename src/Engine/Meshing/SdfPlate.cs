using System.Numerics;
using System.Runtime.CompilerServices;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Meshing;

/// <summary>A flat or curved plate cut to an outline: shields, sails, tails of a coat.</summary>
public sealed class SdfPlate : SdfShape
{
    private readonly Vector3 _center;
    private readonly Vector2[] _outline;
    private readonly float _half;
    private readonly Vector2 _curl;
    private readonly Quaternion _toLocal;

    /// <param name="center">Position of the outline's origin.</param>
    /// <param name="outline">The corners in order, to the right and up as seen from behind the plate.</param>
    /// <param name="thickness">From face to face.</param>
    /// <param name="curl">How strongly the plate bends backward, sideways and upward, as one over metres.</param>
    /// <param name="rotation">Its orientation; it faces +z by default.</param>
    public SdfPlate(Vector3 center, Vector2[] outline, float thickness, Vector2 curl = default, Quaternion? rotation = null)
    {
        _center = center;
        _outline = outline;
        _half = thickness * 0.5f;
        _curl = curl;
        var orientation = rotation ?? Quaternion.Identity;
        _toLocal = Quaternion.Conjugate(orientation);
        var corners = outline.SelectMany(o => new[] { new Vector3(o, 0f), new Vector3(o, -Sag(o)) }).ToArray();
        Bounds = Bounds.FromPoints(corners).Expanded(thickness).Transformed(
            Matrix4x4.CreateFromQuaternion(orientation) * Matrix4x4.CreateTranslation(center));
    }

    public override Bounds Bounds { get; }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public override float Distance(Vector3 point)
    {
        var local = Vector3.Transform(point - _center, _toLocal);
        var flat = new Vector2(local.X, local.Y);
        var slope = flat * _curl * 2f;
        var depth = (MathF.Abs(local.Z + Sag(flat)) - _half * 0.5f) / MathF.Sqrt(1f + slope.LengthSquared());
        var beyond = new Vector2(ToOutline(flat), depth);
        return Vector2.Max(beyond, Vector2.Zero).Length() + MathF.Min(MathF.Max(beyond.X, beyond.Y), 0f) - _half * 0.5f;
    }

    private float Sag(Vector2 at) => Vector2.Dot(at * at, _curl);

    private float ToOutline(Vector2 point)
    {
        var nearest = float.MaxValue;
        var isInside = false;
        for (int i = 0, j = _outline.Length - 1; i < _outline.Length; j = i++)
        {
            var (a, b) = (_outline[i], _outline[j]);
            var (edge, offset) = (b - a, point - a);
            var off = offset - edge * Math.Clamp(Vector2.Dot(offset, edge) / edge.LengthSquared(), 0f, 1f);
            nearest = MathF.Min(nearest, off.LengthSquared());
            if (a.Y > point.Y != b.Y > point.Y && point.X < edge.X * offset.Y / edge.Y + a.X)
            {
                isInside = !isInside;
            }
        }

        return MathF.Sqrt(nearest) * (isInside ? -1f : 1f);
    }
}
