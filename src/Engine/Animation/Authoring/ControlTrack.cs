using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Skyline.Engine.Animation.Authoring;

/// <summary>The curve of one control: monotone interpolation through its keys.</summary>
internal sealed class ControlTrack<T> where T : unmanaged
{
    private readonly struct Point(float time, T value, bool isSharp)
    {
        public readonly float Time = time;
        public readonly T Value = value;
        public readonly bool IsSharp = isSharp;

        public Point At(float moment) => new(moment, Value, IsSharp);
    }

    private readonly List<Point> _points = [];
    private readonly float? _loop;

    /// <param name="keys">Keys that leave this control null are skipped.</param>
    /// <param name="read">The control of a key.</param>
    /// <param name="standard">The value before the first key that sets the control.</param>
    /// <param name="loop">The period of a looping clip.</param>
    public ControlTrack(IEnumerable<PoseKey> keys, Func<PoseKey, T?> read, T standard, float? loop)
    {
        _loop = loop;
        foreach (var key in keys)
        {
            if (read(key) is { } value)
            {
                _points.Add(new Point(key.Time, value, key.IsSharp));
            }
        }

        if (_points.Count == 0 || _points[0].Time > 0f)
        {
            _points.Insert(0, new Point(0f, standard, false));
        }

        if (loop is { } length)
        {
            // Wrap keys around both ends, so that the loop is seamless.
            if (_points[^1].Time < length)
            {
                _points.Add(_points[0].At(_points[0].Time + length));
            }

            if (_points.Count > 1)
            {
                _points.Insert(0, _points[^2].At(_points[^2].Time - length));
                _points.Add(_points[2].At(_points[2].Time + length));
            }
        }
    }

    public T At(float time)
    {
        if (_loop is { } length)
        {
            time -= MathF.Floor(time / length) * length;
        }

        var next = 0;
        while (next < _points.Count && _points[next].Time < time)
        {
            next++;
        }

        return next == 0 ? _points[0].Value : next == _points.Count ? _points[^1].Value : Between(next - 1, time);
    }

    private static ReadOnlySpan<float> Floats(in Point point) =>
        MemoryMarshal.Cast<T, float>(MemoryMarshal.CreateReadOnlySpan(in point.Value, 1));

    private T Between(int index, float time)
    {
        var (from, to) = (_points[index], _points[index + 1]);
        var before = index > 0 ? _points[index - 1] : from;
        var after = index + 2 < _points.Count ? _points[index + 2] : to;
        T result = default;
        ReadOnlySpan<float> a = Floats(in before), b = Floats(in from), c = Floats(in to), d = Floats(in after);
        var into = MemoryMarshal.CreateSpan(ref Unsafe.As<T, float>(ref result), b.Length);
        for (var i = 0; i < into.Length; i++)
        {
            var slope = (c[i] - b[i]) / (to.Time - from.Time);
            var leave = from.IsSharp ? 0f : Tangent(Slope(a[i], b[i], from.Time - before.Time), slope);
            var arrive = to.IsSharp ? slope * 1.8f : Tangent(slope, Slope(c[i], d[i], after.Time - to.Time));
            into[i] = Hermite(b[i], leave, c[i], arrive, to.Time - from.Time, (time - from.Time) / (to.Time - from.Time));
        }

        return result;
    }

    private static float Slope(float from, float to, float time) => time <= 0f ? 0f : (to - from) / time;

    /// <summary>The slope at a key between two others: level at a turning point, else as steep as both sides allow.</summary>
    private static float Tangent(float before, float after)
    {
        if (before * after <= 0f)
        {
            return 0f;
        }

        return MathF.CopySign(MathF.Min(MathF.Abs(before + after) * 0.5f, 3f * MathF.Min(MathF.Abs(before), MathF.Abs(after))), before);
    }

    private static float Hermite(float from, float leave, float to, float arrive, float span, float t)
    {
        float t2 = t * t, t3 = t2 * t;
        return (2f * t3 - 3f * t2 + 1f) * from + (t3 - 2f * t2 + t) * span * leave
            + (3f * t2 - 2f * t3) * to + (t3 - t2) * span * arrive;
    }
}
