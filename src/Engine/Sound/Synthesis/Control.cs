using Skyline.Engine.Numerics;

namespace Skyline.Engine.Sound.Synthesis;

/// <summary>A quantity of a sound, such as its pitch or volume, that may change with the seconds since its start.</summary>
public readonly struct Control
{
    // A sound has faded when a thousandth of it is left.
    private const float Faded = 6.9f;

    private readonly Func<float, float>? _at;
    private readonly float _value;

    private Control(float value, Func<float, float>? at)
    {
        _value = value;
        _at = at;
    }

    public static implicit operator Control(float value) => new(value, null);

    public static implicit operator Control(Curve curve) => new(0f, curve.Evaluate);

    /// <summary>Both together, as an envelope over a wobble.</summary>
    public static Control operator *(Control a, Control b) => new(0f, t => a.At(t) * b.At(t));

    /// <summary>Moves from one value to another, as the ear hears it evenly, and stays there.</summary>
    public static Control Slide(float from, float to, float seconds) =>
        new(0f, t => from * MathF.Pow(to / from, Math.Clamp(t / seconds, 0f, 1f)));

    /// <summary>The volume of something struck: up at once, then fading.</summary>
    public static Control Hit(float attack, float fade) =>
        new(0f, t => t < attack ? t / attack : MathF.Exp(-Faded * (t - attack) / fade));

    /// <summary>The volume of something held for a while.</summary>
    public static Control Held(float attack, float hold, float release) =>
        new(0f, t => Math.Min(Math.Clamp(t / attack, 0f, 1f), Math.Clamp((attack + hold + release - t) / release, 0f, 1f)));

    /// <summary>The volume of something that passes by: softly up to its middle and softly down.</summary>
    public static Control Swell(float seconds, float peak = 0.5f) => new(0f, t =>
    {
        var way = Math.Clamp(t / seconds, 0f, 1f);
        var side = way < peak ? way / peak : (1f - way) / (1f - peak);
        return side * side * (3f - 2f * side);
    });

    /// <summary>Swings around a value a number of times a second.</summary>
    public static Control Wobble(float middle, float depth, float perSecond) =>
        new(0f, t => middle + depth * MathF.Sin(t * perSecond * MathF.Tau));

    public float At(float seconds) => _at is null ? _value : _at(seconds);
}
