using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Animation.Tweens;

/// <summary>Maps normalized time to progress, by a standard ease or by a curve over 0..1.</summary>
public readonly struct Easing
{
    private const float Overshoot = 1.70158f;

    private readonly Ease _ease;
    private readonly Curve? _curve;

    private Easing(Ease ease, Curve? curve)
    {
        _ease = ease;
        _curve = curve;
    }

    public static implicit operator Easing(Ease ease) => new(ease, null);

    public static implicit operator Easing(Curve curve) => new(Ease.Default, curve);

    public float Evaluate(float t) => _curve?.Evaluate(t) ?? _ease switch
    {
        Ease.Linear => t,
        Ease.InSine => Sine(t),
        Ease.OutSine => Out(Sine, t),
        Ease.InOutSine => InOut(Sine, t),
        Ease.InQuad => Quad(t),
        Ease.InOutQuad => InOut(Quad, t),
        Ease.InCubic => Cubic(t),
        Ease.OutCubic => Out(Cubic, t),
        Ease.InOutCubic => InOut(Cubic, t),
        Ease.InQuart => Quart(t),
        Ease.OutQuart => Out(Quart, t),
        Ease.InOutQuart => InOut(Quart, t),
        Ease.InExpo => Expo(t),
        Ease.OutExpo => Out(Expo, t),
        Ease.InOutExpo => InOut(Expo, t),
        Ease.InBack => Back(t),
        Ease.OutBack => Out(Back, t),
        Ease.InOutBack => InOut(Back, t),
        Ease.InElastic => Elastic(t),
        Ease.OutElastic => Out(Elastic, t),
        Ease.InOutElastic => InOut(Elastic, t),
        Ease.InBounce => Bounce(t),
        Ease.OutBounce => Out(Bounce, t),
        Ease.InOutBounce => InOut(Bounce, t),
        _ => Out(Quad, t),
    };

    // Each family is defined once as its ease-in; the ease-out is its mirror image.
    private static float Out(Func<float, float> speedUp, float t) => 1f - speedUp(1f - t);

    private static float InOut(Func<float, float> speedUp, float t) =>
        t < 0.5f ? speedUp(2f * t) / 2f : 1f - speedUp(2f - 2f * t) / 2f;

    private static float Sine(float t) => 1f - MathF.Cos(t * MathF.PI / 2f);

    private static float Quad(float t) => t * t;

    private static float Cubic(float t) => t * t * t;

    private static float Quart(float t) => t * t * t * t;

    private static float Expo(float t) => t <= 0f ? 0f : MathF.Pow(2f, 10f * (t - 1f));

    private static float Back(float t) => t * t * ((Overshoot + 1f) * t - Overshoot);

    private static float Elastic(float t) =>
        t is <= 0f or >= 1f ? Math.Clamp(t, 0f, 1f) : -MathF.Pow(2f, 10f * (t - 1f)) * MathF.Sin((t - 1.075f) * MathF.Tau / 0.3f);

    private static float Bounce(float t)
    {
        // Four ever higher arcs, the last one cut off at its top.
        const float Height = 7.5625f;
        var left = 1f - t;
        var (middle, floor) = left switch
        {
            < 1f / 2.75f => (0f, 0f),
            < 2f / 2.75f => (1.5f / 2.75f, 0.75f),
            < 2.5f / 2.75f => (2.25f / 2.75f, 0.9375f),
            _ => (2.625f / 2.75f, 0.984375f),
        };
        return 1f - (Height * (left - middle) * (left - middle) + floor);
    }
}
