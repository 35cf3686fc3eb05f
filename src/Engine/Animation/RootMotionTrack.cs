using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Animation;

/// <summary>Root position and heading for each frame of a clip.</summary>
internal sealed class RootMotionTrack(float length, Vector3[] positions, float[] headings)
{
    public (Vector3 Position, float Heading) At(double time)
    {
        var at = (float)Math.Clamp(time / length, 0d, 1d) * (positions.Length - 1);
        var first = Math.Min((int)at, positions.Length - 2);
        var part = at - first;
        return (Vector3.Lerp(positions[first], positions[first + 1], part), Maths.Lerp(headings[first], headings[first + 1], part));
    }

    /// <summary>Root motion between two times, local to the first.</summary>
    public (Vector3 Step, float Turn) Between(double from, double to)
    {
        var (start, startHeading) = At(from);
        var (end, endHeading) = At(to);
        return (Vector3.Transform(end - start, Maths.Euler(0f, -startHeading, 0f)), endHeading - startHeading);
    }
}
