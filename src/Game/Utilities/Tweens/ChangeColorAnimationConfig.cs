using Skyline.Engine.Core.Numerics;

namespace Skyline.Utilities.Tweens;

/// <summary>Tints an image there and back.</summary>
public sealed record ChangeColorAnimationConfig : AnimationConfig
{
    /// <summary>Seconds of pause at the end of each loop.</summary>
    public float Delay { get; init; }

    public Color StartColor { get; init; }

    public Color EndColor { get; init; }

    /// <summary>Seconds for each direction.</summary>
    public float Duration { get; init; }
}
