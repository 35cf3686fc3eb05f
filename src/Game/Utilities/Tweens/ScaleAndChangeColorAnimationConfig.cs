using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Utilities.Tweens;

/// <summary>Scales and tints an image at once, there and back.</summary>
public sealed record ScaleAndChangeColorAnimationConfig : AnimationConfig
{
    /// <summary>Seconds before the first loop only.</summary>
    public float Delay { get; init; }

    public Vector3 StartScale { get; init; }

    public Vector3 EndScale { get; init; }

    public Color StartColor { get; init; }

    public Color EndColor { get; init; }

    /// <summary>Seconds for each direction.</summary>
    public float Duration { get; init; }
}
