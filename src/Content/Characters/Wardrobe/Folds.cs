using System.Numerics;
using System.Runtime.CompilerServices;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;

namespace Skyline.Content.Characters.Wardrobe;

/// <summary>Where cloth gathers and where it is held tight; the same on both sides of the body.</summary>
internal sealed class Folds(HumanVolumes flesh)
{
    private readonly List<(Vector3 Center, Vector3 Along, Vector3 Lean, float Reach, float Depth, float Pace)> _gathers = [];
    private readonly List<(Vector3 From, Vector3 Way, float Start, float End, float Depth)> _bands = [];

    /// <summary>Cloth gathers around a point of a limb, in waves across the limb's direction.</summary>
    public Folds Gather(HumanBone from, HumanBone to, float at, float reach, float depth, float pace = 0.045f, Vector3 toward = default)
    {
        var along = (flesh[to] - flesh[from]).Normalized();
        _gathers.Add((flesh.Between(from, to, at) + toward * reach * 0.5f * flesh.Scale, along, toward,
            reach * flesh.Scale, depth * flesh.Scale, MathF.Tau / (pace * flesh.Scale)));
        return this;
    }

    /// <summary>A band around a limb or the trunk that lies closer to the body (or stands out, if the depth is below 0).</summary>
    public Folds Band(HumanBone from, HumanBone to, float start, float end, float depth)
    {
        var way = flesh[to] - flesh[from];
        _bands.Add((flesh[from], way / way.LengthSquared(), start, end, depth * flesh.Scale));
        return this;
    }

    /// <summary>How far the cloth is pushed in.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public float Depth(Vector3 point)
    {
        point.X = MathF.Abs(point.X);
        var depth = Waves(point);
        foreach (var (from, way, start, end, push) in _bands)
        {
            var at = Vector3.Dot(point - from, way);
            var edge = 0.004f * way.Length();
            depth += push
                * Maths.SmoothStep(0f, 1f, (at - start) / edge * 0.5f + 0.5f)
                * Maths.SmoothStep(0f, 1f, (end - at) / edge * 0.5f + 0.5f);
        }

        return depth;
    }

    /// <summary>Cloth that is darker where it folds in.</summary>
    public Color Shaded(PaintPoint point, Color color, float strength = 1f)
    {
        var waves = Waves(point.Position with { X = MathF.Abs(point.Position.X) }) / flesh.Scale;
        return color * (1f - Math.Clamp(waves * 45f * strength, -0.10f, 0.30f));
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private float Waves(Vector3 point)
    {
        var depth = 0f;
        foreach (var (center, along, lean, reach, push, pace) in _gathers)
        {
            var way = point - center;
            var near = 1f - way.LengthSquared() / (reach * reach);
            if (near > 0f)
            {
                // The waves lean, so that they run slantwise around the limb like those of real cloth.
                var phase = Vector3.Dot(way, along) * pace + (point.X - center.X) * pace * 0.35f - Vector3.Dot(way, lean) * pace * 0.25f;
                depth += push * near * near * MathF.Sin(phase);
            }
        }

        return depth;
    }
}
