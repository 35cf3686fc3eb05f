/*
 * Represents a capsule, box or hull as one immutable value, with Kind deciding which fields carry
 * meaning. The factories fill the unused fields with zero or an empty array. Center and Rotation
 * are stored apart from the local geometry: GetBounds applies them, whereas SupportMap and
 * GetCenter answer in local space and leave placement to the caller. A capsule's half axis is
 * already in world space, so its rotation stays identity.
 */
using System.Numerics;
using Jitter2.Collision;
using Jitter2.LinearMath;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Physics;

/// <summary>A collider's shape in world space.</summary>
internal readonly struct ConvexShape : ISupportMappable
{
    private enum Kind : byte
    {
        Round,
        Box,
        Hull,
    }

    private readonly Kind _kind;

    private ConvexShape(Kind kind, Vector3 center, Quaternion rotation, Vector3 half, float radius, Vector3[] corners)
    {
        _kind = kind;
        Center = center;
        Rotation = rotation;
        HalfExtents = half;
        Radius = radius;
        Vertices = corners;
    }

    public Vector3 Center { get; }

    public Quaternion Rotation { get; }

    /// <summary>A box's local half extents, or a capsule's half axis in world space.</summary>
    public Vector3 HalfExtents { get; }

    public float Radius { get; }

    /// <summary>A hull's vertices in local space.</summary>
    public Vector3[] Vertices { get; }

    public bool IsCapsule => _kind == Kind.Round;

    public bool IsBox => _kind == Kind.Box;

    /// <summary>The median of its three dimensions: small for posts and beams, large for walls however thin.</summary>
    public float MedianSize
    {
        get
        {
            if (IsCapsule)
            {
                // Two of a capsule's three dimensions are its diameter, so that is the median.
                return Radius * 2f;
            }

            var size = IsBox ? HalfExtents * 2f : Bounds.FromPoints(Vertices).Size;
            var (least, most) = (MathF.Min(size.X, MathF.Min(size.Y, size.Z)), MathF.Max(size.X, MathF.Max(size.Y, size.Z)));
            // Taking the extremes from the sum leaves the middle value: sizes 0.2, 3 and 5 give
            // 8.2 - 0.2 - 5 = 3.
            return size.X + size.Y + size.Z - least - most;
        }
    }

    /// <summary>
    /// Valid only when IsCapsule, since a box keeps its half sizes in HalfExtents rather than an
    /// axis.
    /// </summary>
    public Capsule Capsule => new(Center, HalfExtents, Radius);

    public static ConvexShape FromCapsule(Capsule capsule) =>
        new(Kind.Round, capsule.Center, Quaternion.Identity, capsule.HalfAxis, capsule.Radius, []);

    public static ConvexShape Box(Vector3 center, Quaternion rotation, Vector3 half) => new(Kind.Box, center, rotation, half, 0f, []);

    /// <summary>
    /// Keeps a reference to the array, so the caller must not change its elements while the shape
    /// is in use.
    /// </summary>
    public static ConvexShape Hull(Vector3 center, Quaternion rotation, Vector3[] corners) =>
        new(Kind.Hull, center, rotation, Vector3.Zero, 0f, corners);

    public Bounds GetBounds()
    {
        if (IsCapsule)
        {
            return Capsule.Bounds;
        }

        var local = IsBox ? new Bounds(-HalfExtents, HalfExtents) : Bounds.FromPoints(Vertices);
        // The rotation turns the box about the local origin, so Center is added only afterwards.
        var turned = local.Transformed(Matrix4x4.CreateFromQuaternion(Rotation));
        return new Bounds(Center + turned.Min, Center + turned.Max);
    }

    /// <summary>The shape inflated on all sides; a hull keeps its size.</summary>
    public ConvexShape Expanded(float by) => _kind switch
    {
        Kind.Round => FromCapsule(Capsule with { Radius = Radius + by }),
        Kind.Box => Box(Center, Rotation, HalfExtents + new Vector3(by)),
        _ => this,
    };

    /// <summary>Support point in a direction, both in local space.</summary>
    public void SupportMap(in JVector direction, out JVector result)
    {
        var axis = new Vector3(direction.X, direction.Y, direction.Z);
        // A box takes the corner whose signs match the direction: half extents (1, 2, 3) towards
        // (1, -2, 0) give (1, -2, 3). A capsule picks the axis end on that side, then goes one
        // radius further along the direction.
        var farthest = _kind switch
        {
            Kind.Box => new Vector3(
                MathF.CopySign(HalfExtents.X, axis.X), MathF.CopySign(HalfExtents.Y, axis.Y), MathF.CopySign(HalfExtents.Z, axis.Z)),
            Kind.Hull => FarthestCorner(axis),
            _ => (Vector3.Dot(axis, HalfExtents) < 0f ? -HalfExtents : HalfExtents) + axis.Normalized() * Radius,
        };
        result = new JVector(farthest.X, farthest.Y, farthest.Z);
    }

    /// <summary>
    /// The local origin must lie inside the shape. Boxes and capsules are symmetric about it, and
    /// ConvexCollider subtracts the mean of the vertices to achieve this for hulls.
    /// </summary>
    public void GetCenter(out JVector point) => point = JVector.Zero;

    private Vector3 FarthestCorner(Vector3 direction)
    {
        // Needs at least one vertex. On a tie the earlier vertex wins, because only a strictly
        // greater dot product replaces it.
        var farthest = Vertices[0];
        var reach = Vector3.Dot(farthest, direction);
        for (var i = 1; i < Vertices.Length; i++)
        {
            var dot = Vector3.Dot(Vertices[i], direction);
            if (dot > reach)
            {
                farthest = Vertices[i];
                reach = dot;
            }
        }

        return farthest;
    }
}
