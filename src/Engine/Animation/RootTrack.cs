using System.Numerics;
using Skyline.Engine.Numerics;

namespace Skyline.Engine.Animation;

/// <summary>The way a clip carries the whole body: its place and heading at each recorded pose.</summary>
internal sealed class RootTrack(float length, Vector3[] places, float[] headings)
{
    public (Vector3 Place, float Heading) At(double time)
    {
        var at = (float)Math.Clamp(time / length, 0d, 1d) * (places.Length - 1);
        var first = Math.Min((int)at, places.Length - 2);
        var part = at - first;
        return (Vector3.Lerp(places[first], places[first + 1], part), Maths.Lerp(headings[first], headings[first + 1], part));
    }

    /// <summary>The step between two moments, seen from the body as it stands at the first.</summary>
    public (Vector3 Step, float Turn) Between(double from, double to)
    {
        var (start, startHeading) = At(from);
        var (end, endHeading) = At(to);
        return (Vector3.Transform(end - start, Maths.Euler(0f, -startHeading, 0f)), endHeading - startHeading);
    }
}
