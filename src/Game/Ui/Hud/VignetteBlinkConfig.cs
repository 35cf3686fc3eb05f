using Skyline.Engine.Core.Numerics;

namespace Skyline.Ui.Hud;

/// <summary>One flash of the vignette.</summary>
public sealed class VignetteBlinkConfig
{
    /// <summary>The colour where the curve is 1.</summary>
    public Color ShowColor { get; init; }

    /// <summary>The colour where the curve is 0, and before the blink.</summary>
    public Color HideColor { get; init; }

    /// <summary>Over the blink, from 0 to 1.</summary>
    public required Curve Curve { get; init; }

    /// <summary>Seconds.</summary>
    public float Duration { get; init; }

    public bool InterruptPreviousBlink { get; init; }

    /// <summary>Whether the image stays active between blinks.</summary>
    public bool ImageAlwaysActive { get; init; }

    public bool Loop { get; init; }
}
