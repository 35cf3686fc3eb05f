using System.Numerics;

namespace Skyline.Engine.Physics;

/// <summary>A convex hull given by its vertices: ramps, roofs, wedges.</summary>
public sealed class ConvexCollider : Collider
{
    private Vector3[] _corners = [];
    private Vector3[] _scaled = [];
    private Vector3 _scale;

    /// <summary>The distance search starts from the hull's origin, so it must lie inside.</summary>
    private Vector3 _middle;

    /// <summary>Vertices in local space; at least four that are not coplanar.</summary>
    public IReadOnlyList<Vector3> Vertices
    {
        get => _corners;
        set
        {
            if (value.Count < 4)
            {
                throw new ArgumentException($"A convex body needs at least four corners, not {value.Count}.");
            }

            _corners = [.. value];
            _middle = _corners.Aggregate(Vector3.Zero, static (sum, corner) => sum + corner) / _corners.Length;
            _scale = default;
            InvalidateShape();
        }
    }

    private protected override ConvexShape CreateShape()
    {
        if (_scale != Object.Scale)
        {
            _scale = Object.Scale;
            _scaled = Array.ConvertAll(_corners, corner => (corner - _middle) * _scale);
        }

        return ConvexShape.Hull(Object.ToWorld(_middle + Center), Object.Rotation, _scaled);
    }
}
