/*
 * Finds where a moving capsule first comes within a gap of a shape, and where a ray enters a box.
 * Cast works for any shape Separation can measure, by measuring and advancing repeatedly, while
 * RayIntersectsBox solves its case directly. Directions must have unit length for the distances to
 * be true lengths.
 */
using System.Numerics;

namespace Skyline.Engine.Physics;

/// <summary>Narrow phase casts of a capsule, sphere or ray against a shape.</summary>
internal static class ShapeCast
{
    /// <summary>
    /// A sweep that has not settled after this many steps counts as a miss.
    /// </summary>
    private const int MostSteps = 40;
    private const float Close = 1e-4f;

    /// <summary>
    /// Sweeps a capsule by conservative advancement. The distance between convex shapes is convex along the path, so a Newton step never
    /// overshoots.
    /// </summary>
    public static bool Cast(
        in Capsule capsule, Vector3 direction, float length, float gap, in ConvexShape solid, out float distance, out Separation touch)
    {
        distance = 0f;
        for (var step = 0; step < MostSteps; step++)
        {
            touch = Separation.Between(capsule.At(capsule.Center + direction * distance), solid);
            var approach = -Vector3.Dot(touch.Normal, direction);
            var left = touch.Distance - gap;
            // On the first step this means the capsule starts within the gap, which is a hit at
            // distance 0.
            if (left <= 0f)
            {
                return true;
            }

            // Moving away or parallel: as the distance is convex along the path, it cannot shrink
            // later.
            if (approach <= 1e-7f)
            {
                return false;
            }

            // A sphere of radius 0.5 heading straight for a face 3 units away, with no gap,
            // advances 2.5 and hits on the next step.
            distance += left / approach;
            if (distance > length)
            {
                return false;
            }

            // The touch was measured just before this last advance, when less than Close remained.
            if (left < Close)
            {
                return true;
            }
        }

        touch = default;
        return false;
    }

    /// <summary>Ray-box intersection; false if the ray starts inside.</summary>
    public static bool RayIntersectsBox(
        Vector3 origin, Vector3 direction, float length, in ConvexShape box, out float distance, out Vector3 normal)
    {
        var back = Quaternion.Conjugate(box.Rotation);
        var from = Vector3.Transform(origin - box.Center, back);
        var localDirection = Vector3.Transform(direction, back);
        distance = float.NegativeInfinity;
        normal = Vector3.Zero;
        var exit = float.PositiveInfinity;
        for (var axis = 0; axis < 3; axis++)
        {
            // A ray parallel to these two faces either misses the box or is not limited by them.
            if (MathF.Abs(localDirection[axis]) < 1e-9f)
            {
                if (MathF.Abs(from[axis]) > box.HalfExtents[axis])
                {
                    return false;
                }

                continue;
            }

            // Starting at -3 with direction 1 and half extent 1, the ray enters this slab at 2 and
            // leaves at 4. The latest entry and the earliest exit over the axes bound the box.
            var toMiddle = -from[axis] / localDirection[axis];
            var half = box.HalfExtents[axis] / MathF.Abs(localDirection[axis]);
            exit = MathF.Min(exit, toMiddle + half);
            if (toMiddle - half > distance)
            {
                distance = toMiddle - half;
                normal = Vector3.Zero;
                normal[axis] = localDirection[axis] > 0f ? -1f : 1f;
            }
        }

        normal = Vector3.Transform(normal, box.Rotation);
        // Entering after leaving means a miss, and a start inside or on the surface fails the test
        // for a positive distance. The outputs describe a hit only when this is true.
        return distance <= exit && distance > 0f && distance <= length;
    }
}
