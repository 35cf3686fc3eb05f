using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Rendering;

/// <summary>
/// Horizon-based occlusion culling behind buildings. For each direction around the camera and each distance ring it stores the slope up to
/// which nearer buildings block the view.
/// </summary>
public sealed class OcclusionCuller
{
    private const int Directions = 2048;

    /// <summary>Two for each doubling of the distance.</summary>
    private const int Rings = 14;
    private const float FirstRing = 8f;

    /// <summary>The reciprocal of the horizontal unit vector along each border between two directions.</summary>
    private static readonly Vector2[] Borders = [.. Enumerable.Range(0, Directions).Select(BorderAt)];

    private readonly float[] _slopes = new float[Rings * Directions];
    private Vector3 _eye;

    /// <summary>Rebuilds the horizon for a view. Each occluder is solid from the ground up.</summary>
    public void Update(Vector3 eye, in Frustum frustum, ReadOnlySpan<Bounds> houses)
    {
        _eye = eye;
        Array.Fill(_slopes, float.NegativeInfinity);
        foreach (ref readonly var house in houses)
        {
            // A camera below an occluder's base can see underneath it.
            if (eye.Y > house.Min.Y && frustum.Intersects(house))
            {
                AddOccluder(house.Min - eye, house.Max - eye);
            }
        }

        for (var i = Directions; i < _slopes.Length; i += Vector<float>.Count)
        {
            Vector.MaxNative(new Vector<float>(_slopes, i), new Vector<float>(_slopes, i - Directions)).CopyTo(_slopes, i);
        }
    }

    public bool IsOccluded(in Bounds box)
    {
        var (min, max) = (box.Min - _eye, box.Max - _eye);
        var nearest = Nearest(min, max);
        if (nearest < FirstRing)
        {
            return false;
        }

        var slope = max.Y / (max.Y > 0f ? nearest : Vector3.MaxNative(-min, max).Flat().Length());
        var slopes = _slopes.AsSpan(Math.Min(RingOf(nearest), Rings - 1) * Directions, Directions);
        var (from, to) = DirectionRange(min, max);
        for (var direction = (int)from; direction <= (int)to; direction++)
        {
            if (slope >= slopes[direction & (Directions - 1)])
            {
                return false;
            }
        }

        return true;
    }

    private static float Nearest(Vector3 min, Vector3 max) => Vector3.ClampNative(Vector3.Zero, min, max).Flat().Length();

    /// <summary>The last ring that begins at or before a distance: a float's exponent and first digit count half octaves.</summary>
    private static int RingOf(float distance) =>
        (BitConverter.SingleToInt32Bits(distance) >> 22) - (BitConverter.SingleToInt32Bits(FirstRing) >> 22);

    /// <summary>Directions are spread evenly along the sides of a diamond, which takes no trigonometry.</summary>
    private static Vector2 BorderAt(int direction)
    {
        var quarters = direction * 4f / Directions;
        var east = MathF.Abs(quarters - 2f) - 1f;
        var north = (1f - MathF.Abs(east)) * (quarters < 2f ? 1f : -1f);
        // Never quite along an axis, so that a wall along it gives no 0 times infinity.
        return Vector2.One / Vector2.Normalize(new Vector2(east + 1e-7f, north + 1e-7f));
    }

    /// <summary>The range of directions that a box covers; the end may exceed a full circle.</summary>
    private static (float From, float To) DirectionRange(Vector3 min, Vector3 max)
    {
        var (east, north) = (new Vector4(min.X, max.X, min.X, max.X), new Vector4(min.Z, min.Z, max.Z, max.Z));
        var fromWest = Vector4.One + east / (Vector4.Abs(east) + Vector4.Abs(north));
        var quarters = new Vector4(2f) - Vector4.CopySign(fromWest, north);
        if (min.X > 0f && min.Z <= 0f)
        {
            quarters += Vector4.ConditionalSelect(Vector4.LessThan(quarters, new Vector4(2f)), new Vector4(4f), Vector4.Zero);
        }

        var directions = quarters * (Directions / 4);
        return (
            float.MinNative(float.MinNative(directions.X, directions.Y), float.MinNative(directions.Z, directions.W)),
            float.MaxNative(float.MaxNative(directions.X, directions.Y), float.MaxNative(directions.Z, directions.W)));
    }

    /// <summary>An occluder counts only for directions that it covers completely.</summary>
    private void AddOccluder(Vector3 min, Vector3 max)
    {
        if (Nearest(min, max) <= 0f)
        {
            return;
        }

        var (from, to) = DirectionRange(min, max);
        var last = Reach((int)from + 1);
        for (var direction = (int)from + 1; direction < (int)to; direction++)
        {
            var next = Reach(direction + 1);
            var farther = float.MaxNative(last, next);
            var ring = Math.Max(RingOf(farther) + 1, 0);
            if (ring < Rings)
            {
                ref var slope = ref _slopes[ring * Directions + (direction & (Directions - 1))];
                slope = float.MaxNative(slope, max.Y / (max.Y > 0f ? farther : float.MinNative(last, next)));
            }

            last = next;
        }

        // The upper outline is the near edge of a roof above the eye, and the far edge of one below it.
        float Reach(int border)
        {
            var perMetre = Borders[border & (Directions - 1)];
            var (a, b) = (new Vector2(min.X, min.Z) * perMetre, new Vector2(max.X, max.Z) * perMetre);
            var (enters, leaves) = (Vector2.MinNative(a, b), Vector2.MaxNative(a, b));
            return max.Y > 0f ? float.MaxNative(enters.X, enters.Y) : float.MinNative(leaves.X, leaves.Y);
        }
    }
}
