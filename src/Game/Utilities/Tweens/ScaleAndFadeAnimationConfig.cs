using System.Numerics;

namespace Skyline.Utilities.Tweens;

/// <summary>Scales and fades an image at once, then jumps back: a ripple.</summary>
public sealed record ScaleAndFadeAnimationConfig : AnimationConfig
{
    /// <summary>Seconds before the first loop only.</summary>
    public float StartDelay { get; init; }

    /// <summary>Seconds of pause at the end of each loop.</summary>
    public float EndDelay { get; init; }

    public float ScaleDuration { get; init; }

    public Vector3 StartScale { get; init; }

    public Vector3 EndScale { get; init; }

    /// <summary>Seconds by which the fade trails the scaling.</summary>
    public float FadeDelay { get; init; }

    public float FadeDuration { get; init; }

    public float StartFadeValue { get; init; }

    public float EndFadeValue { get; init; }
}
