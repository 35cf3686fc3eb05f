using System.Numerics;
using Skyline.Engine.Animation.Tweens;

namespace Skyline.Engine.Timeline;

/// <summary>A position and Euler angles at a time; the ease shapes the way from the key before.</summary>
public readonly record struct TransformKey(float Time, Vector3 Position, Vector3 Angles, Ease Ease = Ease.Linear)
{
    /// <summary>Metres by which the middle of that way is lifted, for a jump or a throw.</summary>
    public float Arc { get; init; }
}
