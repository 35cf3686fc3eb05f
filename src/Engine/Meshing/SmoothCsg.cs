/*
 * Rounds the seam between two distances with a quadratic term; an intersection is the union of the
 * negated distances, negated back.
 */
namespace Skyline.Engine.Meshing;

/// <summary>Smooth boolean operations on signed distances.</summary>
internal static class SmoothCsg
{
    public static float Union(float a, float b, float breadth)
    {
        if (breadth <= 0f)
        {
            return MathF.Min(a, b);
        }

        // Equal distances lower the result by a quarter of the breadth, 0.005 for 0.02. Once they
        // differ by the breadth, the plain minimum remains.
        var overlap = MathF.Max(breadth - MathF.Abs(a - b), 0f) / breadth;
        return MathF.Min(a, b) - overlap * overlap * breadth * 0.25f;
    }

    public static float Intersect(float a, float b, float breadth) => -Union(-a, -b, breadth);
}
