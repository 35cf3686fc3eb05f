namespace Skyline.Engine.Core.Numerics;

/// <summary>A smooth function of time through keys with tangents; outside its keys it holds the end values.</summary>
public sealed class Curve
{
    private readonly CurveKey[] _keys;

    public Curve(params ReadOnlySpan<CurveKey> keys)
    {
        // Keys of the same time keep their order: they make a jump.
        _keys = [.. keys.ToArray().OrderBy(static key => key.Time)];
    }

    public ReadOnlySpan<CurveKey> Keys => _keys;

    /// <summary>The time of the last key, 0 without keys.</summary>
    public float Length => _keys.Length == 0 ? 0f : _keys[^1].Time;

    public static Curve Constant(float value) => new(new CurveKey(0f, value));

    /// <summary>Straight lines through the given points.</summary>
    public static Curve Linear(params ReadOnlySpan<(float Time, float Value)> points)
    {
        var keys = new CurveKey[points.Length];
        for (var i = 0; i < points.Length; i++)
        {
            keys[i] = new CurveKey(points[i].Time, points[i].Value, Slope(points, i - 1), Slope(points, i));
        }

        return new Curve(keys);
    }

    /// <summary>Eases out of the first point and into the last, smoothly through all between.</summary>
    public static Curve Smooth(params ReadOnlySpan<(float Time, float Value)> points)
    {
        var keys = new CurveKey[points.Length];
        for (var i = 0; i < points.Length; i++)
        {
            var inner = i > 0 && i < points.Length - 1;
            var slope = inner ? (points[i + 1].Value - points[i - 1].Value) / (points[i + 1].Time - points[i - 1].Time) : 0f;
            keys[i] = new CurveKey(points[i].Time, points[i].Value, slope, slope);
        }

        return new Curve(keys);
    }

    public float Evaluate(float time)
    {
        if (_keys.Length == 0)
        {
            return 0f;
        }

        if (time <= _keys[0].Time)
        {
            return _keys[0].Value;
        }

        if (time >= _keys[^1].Time)
        {
            return _keys[^1].Value;
        }

        var next = 1;
        while (_keys[next].Time < time)
        {
            next++;
        }

        return Between(in _keys[next - 1], in _keys[next], time);
    }

    private static float Between(in CurveKey a, in CurveKey b, float time)
    {
        var span = b.Time - a.Time;
        // An infinite slope marks a step: the value jumps at the next key.
        if (!float.IsFinite(a.OutTangent) || !float.IsFinite(b.InTangent))
        {
            return a.Value;
        }

        var t = (time - a.Time) / span;
        float t2 = t * t, t3 = t2 * t;
        return (2f * t3 - 3f * t2 + 1f) * a.Value + (t3 - 2f * t2 + t) * span * a.OutTangent
            + (3f * t2 - 2f * t3) * b.Value + (t3 - t2) * span * b.InTangent;
    }

    private static float Slope(ReadOnlySpan<(float Time, float Value)> points, int from) =>
        from < 0 || from + 1 >= points.Length || points[from + 1].Time == points[from].Time
            ? 0f
            : (points[from + 1].Value - points[from].Value) / (points[from + 1].Time - points[from].Time);
}
