namespace Skyline.Utilities.Tweens;

/// <summary>Fades an element to another opacity and back.</summary>
public sealed record FadeAnimationConfig : AnimationConfig
{
    /// <summary>Seconds before the first loop only.</summary>
    public float FadeDelay { get; init; }

    public float FadeDuration { get; init; }

    public float StartFadeValue { get; init; }

    /// <summary>Seconds spent at the end value.</summary>
    public float MiddleDelay { get; init; }

    public float EndFadeValue { get; init; }

    /// <summary>Seconds of pause at the end of each loop.</summary>
    public float EndDelay { get; init; }
}
