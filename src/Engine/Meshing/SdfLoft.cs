/*
 * Resamples the given cross-sections into an evenly spaced profile at construction, so that a
 * distance query needs only a table lookup and a linear blend. The cubic Flow methods fill that
 * table, storing half width, half depth and forward shift as X, Y and Z. Distance treats the
 * section at the point's height as an ellipse, closes the ends with rounded caps, and cuts them
 * with planes where a flat end is asked for.
 */
using System.Numerics;
using System.Runtime.CompilerServices;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Meshing;

/// <summary>A solid that interpolates elliptical cross-sections along an axis: torsos, limbs, sleeves, locks of hair.</summary>
public sealed class SdfLoft : SdfShape
{
    private const int Steps = 32;
    private const float EdgeRounding = 0.006f;

    private readonly Vector3 _from;
    private readonly Vector3 _axis;
    private readonly Vector3 _side;
    private readonly Vector3 _front;
    private readonly float _length;
    private readonly float _startCap;
    private readonly float _endCap;
    /// <summary>
    /// The last entry repeats the end section, so that step + 1 stays in range when a point lies at
    /// or past the end and step equals Steps.
    /// </summary>
    private readonly Vector3[] _profile = new Vector3[Steps + 2];

    /// <param name="from">Where the axis starts.</param>
    /// <param name="to">Where the axis ends.</param>
    /// <param name="sections">Sorted along the axis.</param>
    /// <param name="front">What the depth of a section is measured along; straight ahead if not given.</param>
    public SdfLoft(Vector3 from, Vector3 to, ReadOnlySpan<CrossSection> sections, Vector3? front = null)
    {
        _from = from;
        _length = Vector3.Distance(from, to);
        _axis = (to - from) / _length;
        // Removes the part along the axis so that side, front and axis are perpendicular. The
        // given front must not be parallel to the axis, or nothing is left to normalize.
        _front = Maths.ProjectOnPlane(front ?? Vector3.UnitZ, _axis).Normalized();
        _side = Vector3.Cross(_axis, _front);
        var reach = 0f;
        for (var i = 0; i < _profile.Length; i++)
        {
            var section = _profile[i] = Flow(sections, Math.Min(i / (float)Steps, 1f));
            reach = MathF.Max(reach, MathF.Max(section.X, section.Y + MathF.Abs(section.Z)));
        }

        // A cap bulges by the smaller half-size of its end section, which never exceeds the reach
        // used for the bounds.
        _startCap = MathF.Min(_profile[0].X, _profile[0].Y);
        _endCap = MathF.Min(_profile[Steps].X, _profile[Steps].Y);
        Bounds = Bounds.FromPoints([from, to]).Expanded(reach);
    }

    /// <summary>Ends cut straight off, like a hem, instead of rounded.</summary>
    public bool HasFlatStart { get; init; }

    /// <inheritdoc cref="HasFlatStart"/>
    public bool HasFlatEnd { get; init; }

    public override Bounds Bounds { get; }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public override float Distance(Vector3 point)
    {
        var offset = point - _from;
        var along = Vector3.Dot(offset, _axis);
        // On an axis 0.5 long, a point at 0.2 gives 0.4 * 32 = 12.8, which blends entries 12 and
        // 13 by 0.8.
        var at = Math.Clamp(along / _length, 0f, 1f) * Steps;
        var step = (int)at;
        var section = Vector3.Lerp(_profile[step], _profile[step + 1], at - step);
        // Measures how far the point lies past an end, in units of that cap. It is 0 between the
        // ends, and also past a flat end, where the section simply continues until the plane cuts
        // it.
        var over = along < 0f ? HasFlatStart ? 0f : along / _startCap
            : along > _length && !HasFlatEnd ? (along - _length) / _endCap : 0f;

        // Approximate ellipsoid distance; the exact one has no closed form.
        var scaled = new Vector3(
            Vector3.Dot(offset, _side) / section.X, (Vector3.Dot(offset, _front) - section.Z) / section.Y, over);
        var steepness = (scaled / new Vector3(section.X, section.Y, along < 0f ? _startCap : _endCap)).Length();
        var length = scaled.Length();
        // On the centre line between the ends the quotient would be 0 / 0, so the smaller
        // half-size stands for the depth.
        var distance = steepness < 1e-5f ? -MathF.Min(section.X, section.Y) : length * (length - 1f) / steepness;
        if (HasFlatStart)
        {
            // The plane's distance is positive before the start, so the intersection removes
            // everything there and leaves a slightly rounded rim.
            distance = SmoothCsg.Intersect(distance, -along, EdgeRounding);
        }

        return HasFlatEnd ? SmoothCsg.Intersect(distance, along - _length, EdgeRounding) : distance;
    }

    private static Vector3 Flow(ReadOnlySpan<CrossSection> sections, float at)
    {
        // Finds the first section at or past the position, stopping at the last one. At least two
        // sections are needed.
        var next = 1;
        while (next < sections.Length - 1 && sections[next].At < at)
        {
            next++;
        }

        var (a, b) = (sections[next - 1], sections[next]);
        // At either end the missing neighbour is replaced by the section itself, which the equal
        // positions reveal to the cubic step.
        var before = next > 1 ? sections[next - 2] : a;
        var after = next + 1 < sections.Length ? sections[next + 1] : b;
        var span = b.At - a.At;
        var t = Math.Clamp((at - a.At) / span, 0f, 1f);
        return new Vector3(
            Flow(before.At, before.Width, a.At, a.Width, b.At, b.Width, after.At, after.Width, t),
            Flow(before.At, before.Depth, a.At, a.Depth, b.At, b.Depth, after.At, after.Depth, t),
            Flow(before.At, before.Shift, a.At, a.Shift, b.At, b.Shift, after.At, after.Shift, t));
    }

    /// <summary>Monotone cubic interpolation, which never overshoots the sections.</summary>
    private static float Flow(float t0, float v0, float t1, float v1, float t2, float v2, float t3, float v3, float t)
    {
        var span = t2 - t1;
        var slope = (v2 - v1) / span;
        // Without a neighbour the segment's own slope is used on both sides, and Tangent then
        // returns it unchanged. Multiplying by the span converts a slope per unit of axis into one
        // per unit of t.
        var start = Tangent(t1 > t0 ? (v1 - v0) / (t1 - t0) : slope, slope) * span;
        var end = Tangent(slope, t3 > t2 ? (v3 - v2) / (t3 - t2) : slope) * span;
        var (t2nd, t3rd) = (t * t, t * t * t);
        return (2f * t3rd - 3f * t2nd + 1f) * v1 + (t3rd - 2f * t2nd + t) * start
            + (3f * t2nd - 2f * t3rd) * v2 + (t3rd - t2nd) * end;
    }

    /// <summary>
    /// The harmonic mean stays close to the gentler slope: 1 and 3 give 1.5. Slopes of opposite
    /// sign mark a peak or dip, where a flat tangent prevents overshoot; this case also catches two
    /// zero slopes before they divide by zero.
    /// </summary>
    private static float Tangent(float before, float after) =>
        before * after <= 0f ? 0f : 2f * before * after / (before + after);
}
