/*
 * Measures how far a capsule is from a box, another capsule or a convex hull. Spheres and points
 * are capsules with a zero half axis, and points also have a zero radius. Each path first measures
 * from the capsule's bare middle segment, then subtracts the radius, so a rounded surface never
 * has to be handled directly. ShapeCast repeats this measurement at each step of a sweep, and the
 * overlap visitors use its sign and depth.
 */
using System.Numerics;
using Jitter2.Collision;
using Jitter2.LinearMath;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Physics;

/// <summary>
/// Signed distance between a capsule and a shape (negative on overlap), the normal pointing away from the shape, and the closest point on
/// it.
/// </summary>
internal readonly record struct Separation(float Distance, Vector3 Normal, Vector3 Point)
{
    /// <summary>
    /// At or below this length an offset is too short to give a reliable direction, so the normal
    /// is found another way.
    /// </summary>
    private const float Touching = 1e-6f;

    public static Separation Between(in Capsule capsule, in ConvexShape solid) =>
        solid.IsBox ? ToBox(capsule, solid) : solid.IsCapsule ? ToRound(capsule, solid.Capsule) : ToHull(capsule, solid);

    /// <summary>Exact overlap test for any two shapes.</summary>
    public static bool AreOverlapping(in ConvexShape a, in ConvexShape b)
    {
        // Only the sign counts here, so the arguments can be swapped to put a capsule first. Exact
        // contact counts as overlap on these paths.
        if (a.IsCapsule)
        {
            return Between(a.Capsule, b).Distance <= 0f;
        }

        return b.IsCapsule
            ? Between(b.Capsule, a).Distance <= 0f
            : NarrowPhase.Overlap(a, b, a.Rotation.ToJitter(), b.Rotation.ToJitter(), a.Center.ToJitter(), b.Center.ToJitter());
    }

    private static Separation ToBox(in Capsule capsule, in ConvexShape box)
    {
        // In the box's own space its faces are axis-aligned, so clamping a point to the half
        // extents gives the closest point of the box. The conjugate undoes the rotation only for a
        // unit quaternion.
        var back = Quaternion.Conjugate(box.Rotation);
        var center = Vector3.Transform(capsule.Center - box.Center, back);
        var half = capsule.HalfAxis == Vector3.Zero ? Vector3.Zero : Vector3.Transform(capsule.HalfAxis, back);
        var from = center - half;
        var offset = half * 2f;
        var nearest = from + offset * NearestToBox(from, offset, box.HalfExtents);
        var onBox = Vector3.Clamp(nearest, -box.HalfExtents, box.HalfExtents);
        var outside = nearest - onBox;
        var distance = outside.Length();
        Vector3 normal;
        if (distance > Touching)
        {
            normal = outside / distance;
        }
        else
        {
            (normal, distance) = ShortestWayOut(center, half, box.HalfExtents);
            // The distance is negative here, so this moves outwards to the face. For a unit half
            // extent and a sphere of radius 0.5 at x = 0.8, the way out is -0.2, the point lands
            // at x = 1 and the result is -0.7.
            onBox = nearest - normal * distance;
        }

        return new Separation(
            distance - capsule.Radius,
            Vector3.Transform(normal, box.Rotation),
            box.Center + Vector3.Transform(onBox, box.Rotation));
    }

    /// <summary>
    /// The parameter (0..1) at which a segment is closest to a box. The distance's derivative is piecewise linear and increasing, so
    /// following each piece to its zero gives the exact result.
    /// </summary>
    private static float NearestToBox(Vector3 from, Vector3 offset, Vector3 half)
    {
        // The distance already grows from the start, or the segment is a point.
        if (offset == Vector3.Zero || SlopeAt(0f, out _) >= 0f)
        {
            return 0f;
        }

        if (SlopeAt(1f, out _) <= 0f)
        {
            return 1f;
        }

        // Newton steps kept within a shrinking bracket; a step that leaves it is replaced by the
        // midpoint. With half extents of 1, from (0, 3, 0) and offset (4, -4, 0), it tries 0.5,
        // then 0.25; the next step would return to 0.5, so it takes 0.375, where the slope is 0.
        var (low, high, at) = (0f, 1f, 0.5f);
        for (var i = 0; i < 12; i++)
        {
            var slope = SlopeAt(at, out var growth);
            if (MathF.Abs(slope) < 1e-9f)
            {
                break;
            }

            (low, high) = slope < 0f ? (at, high) : (low, at);
            var next = growth > 0f ? at - slope / growth : (low + high) * 0.5f;
            if (next == at)
            {
                break;
            }

            at = next > low && next < high ? next : (low + high) * 0.5f;
        }

        return at;

        // The slope is half the derivative of the squared distance. Only axes on which the point
        // lies beyond a face add to growth, which is the slope's own derivative on the current
        // piece.
        float SlopeAt(float share, out float growth)
        {
            var point = from + offset * share;
            var outside = point - Vector3.Clamp(point, -half, half);
            growth = (outside.X != 0f ? offset.X * offset.X : 0f) + (outside.Y != 0f ? offset.Y * offset.Y : 0f)
                + (outside.Z != 0f ? offset.Z * offset.Z : 0f);
            return Vector3.Dot(outside, offset);
        }
    }

    /// <summary>Normal and (negative) depth of the minimum translation that moves a segment out of a box.</summary>
    private static (Vector3 Normal, float Distance) ShortestWayOut(Vector3 center, Vector3 halfLine, Vector3 half)
    {
        var depths = half - Vector3.Abs(center) + Vector3.Abs(halfLine);
        if (depths.X <= depths.Y && depths.X <= depths.Z)
        {
            return (new Vector3(MathF.CopySign(1f, center.X), 0f, 0f), -depths.X);
        }

        return depths.Y <= depths.Z
            ? (new Vector3(0f, MathF.CopySign(1f, center.Y), 0f), -depths.Y)
            : (new Vector3(0f, 0f, MathF.CopySign(1f, center.Z)), -depths.Z);
    }

    private static Separation ToRound(in Capsule capsule, in Capsule round)
    {
        var (onCapsule, onRound) = NearestOfLines(capsule, round);
        var offset = onCapsule - onRound;
        var distance = offset.Length();
        var normal = distance > Touching ? offset / distance : Across(capsule.HalfAxis, round.HalfAxis);
        return new Separation(distance - capsule.Radius - round.Radius, normal, onRound + normal * round.Radius);
    }

    /// <summary>
    /// Solves for the closest points of the two infinite lines, then clamps to -1..1 along each
    /// half axis. As clamping B moves the best point on A, A is solved again last. Parallel or zero
    /// axes have no unique solution, so A starts from its middle: for upright half axes of length 1
    /// centred at (0, 0, 0) and (2, 3, 0), B clamps to -1 and A to 1.
    /// </summary>
    private static (Vector3 A, Vector3 B) NearestOfLines(in Capsule a, in Capsule b)
    {
        var between = a.Center - b.Center;
        var aa = a.HalfAxis.LengthSquared();
        var bb = b.HalfAxis.LengthSquared();
        var ab = Vector3.Dot(a.HalfAxis, b.HalfAxis);
        var aw = Vector3.Dot(a.HalfAxis, between);
        var bw = Vector3.Dot(b.HalfAxis, between);
        var spread = aa * bb - ab * ab;
        var onA = spread > 1e-9f ? Math.Clamp((ab * bw - aw * bb) / spread, -1f, 1f) : 0f;
        var onB = bb > 0f ? Math.Clamp((ab * onA + bw) / bb, -1f, 1f) : 0f;
        onA = aa > 0f ? Math.Clamp((ab * onB - aw) / aa, -1f, 1f) : 0f;
        return (a.Center + a.HalfAxis * onA, b.Center + b.HalfAxis * onB);
    }

    /// <summary>
    /// Gives a normal when the segments meet. Parallel axes and spheres make the first cross
    /// product zero; two spheres make the second zero too and get UnitY.
    /// </summary>
    private static Vector3 Across(Vector3 a, Vector3 b)
    {
        var across = Vector3.Cross(a, b).Normalized();
        return across != Vector3.Zero ? across : Vector3.Cross(a + b, Vector3.UnitX).Normalized() is var side && side != Vector3.Zero
            ? side
            : Vector3.UnitY;
    }

    private static Separation ToHull(in Capsule capsule, in ConvexShape hull)
    {
        // The half axis is already in world space, hence the identity rotation below. Jitter's
        // penetration is positive on overlap, so it is negated to become a signed distance.
        var line = ConvexShape.FromCapsule(capsule with { Radius = 0f });
        NarrowPhase.Collision(
            hull, line, hull.Rotation.ToJitter(), JQuaternion.Identity, hull.Center.ToJitter(), capsule.Center.ToJitter(),
            out var onHull, out _, out var normal, out var penetration);
        return new Separation(
            -penetration - capsule.Radius, normal.ToVector(), onHull.ToVector());
    }
}
