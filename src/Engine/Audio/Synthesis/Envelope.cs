using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Audio.Synthesis;

/// <summary>A synthesis parameter, such as pitch or volume, as a function of time.</summary>
public readonly struct Envelope
{
    // ln(1000): a decay counts as finished at -60 dB.
    private const float Faded = 6.9f;

    private readonly Func<float, float>? _at;
    private readonly float _value;

    private Envelope(float value, Func<float, float>? at)
    {
        _value = value;
        _at = at;
    }

    public static implicit operator Envelope(float value) => new(value, null);

    public static implicit operator Envelope(Curve curve) => new(0f, curve.Evaluate);

    /// <summary>Multiplies two envelopes.</summary>
    public static Envelope operator *(Envelope a, Envelope b) => new(0f, t => a.Evaluate(t) * b.Evaluate(t));

    /// <summary>Exponential sweep that then holds its end value.</summary>
    public static Envelope Sweep(float from, float to, float seconds) =>
        new(0f, t => from * MathF.Pow(to / from, Math.Clamp(t / seconds, 0f, 1f)));

    /// <summary>Linear attack and exponential decay, for percussive sounds.</summary>
    public static Envelope AttackDecay(float attack, float fade) =>
        new(0f, t => t < attack ? t / attack : MathF.Exp(-Faded * (t - attack) / fade));

    /// <summary>Linear attack, hold and release.</summary>
    public static Envelope AttackHoldRelease(float attack, float hold, float release) =>
        new(0f, t => Math.Min(Math.Clamp(t / attack, 0f, 1f), Math.Clamp((attack + hold + release - t) / release, 0f, 1f)));

    /// <summary>Smooth rise to a peak and smooth fall.</summary>
    public static Envelope Swell(float seconds, float peak = 0.5f) => new(0f, t =>
    {
        var fraction = Math.Clamp(t / seconds, 0f, 1f);
        var side = fraction < peak ? fraction / peak : (1f - fraction) / (1f - peak);
        return side * side * (3f - 2f * side);
    });

    /// <summary>Sine modulation around a value.</summary>
    public static Envelope Lfo(float middle, float depth, float perSecond) =>
        new(0f, t => middle + depth * MathF.Sin(t * perSecond * MathF.Tau));

    public float Evaluate(float seconds) => _at is null ? _value : _at(seconds);
}
