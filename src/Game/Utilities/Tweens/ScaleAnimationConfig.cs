using System.Numerics;

namespace Skyline.Utilities.Tweens;

/// <summary>Scales an object and returns it to its base scale.</summary>
public sealed record ScaleAnimationConfig : AnimationConfig
{
    /// <summary>Seconds of pause at the end of each loop.</summary>
    public float Delay { get; init; }

    public Vector3 Scale { get; init; }

    /// <summary>Seconds for each direction.</summary>
    public float Duration { get; init; }
}
