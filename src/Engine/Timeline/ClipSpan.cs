namespace Skyline.Engine.Timeline;

/// <summary>The time that a clip takes on its track, in seconds.</summary>
public readonly record struct ClipSpan(float Start, float Duration, float EaseIn = 0f, float EaseOut = 0f)
{
    public float End => Start + Duration;

    public bool Contains(float time) => time >= Start && time < End;

    /// <summary>The blend weight: 0 outside the clip, and 1 between its two eases.</summary>
    public float WeightAt(float time) => Contains(time) ? MathF.Min(Ramp(time - Start, EaseIn), Ramp(End - time, EaseOut)) : 0f;

    /// <summary>From 0 at the start to 1 at the end.</summary>
    public float ProgressAt(float time) => Ramp(MathF.Max(time - Start, 0f), Duration);

    private static float Ramp(float seconds, float length) => length > 0f ? MathF.Min(seconds / length, 1f) : 1f;
}
