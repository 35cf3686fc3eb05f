using System.Numerics;

namespace Skyline.Utilities.Tweens;

/// <summary>Moves an element away and back.</summary>
public sealed record MoveAnimationConfig : AnimationConfig
{
    /// <summary>Where the preparing move begins, relative to the start.</summary>
    public Vector3 StartOffset { get; init; }

    /// <summary>Seconds before the first loop only.</summary>
    public float StartDelay { get; init; }

    public float DurationToEndPosition { get; init; }

    public float DurationToStartPosition { get; init; }

    /// <summary>Relative to the start.</summary>
    public Vector3 EndPosition { get; init; }

    /// <summary>Seconds of pause at the end of each loop.</summary>
    public float EndDelay { get; init; }
}
