namespace Skyline.Combat.Reactions;

/// <summary>The unit comes down within a given time.</summary>
public sealed class TweenFallDownReactionData : TweenedLandReactionData
{
    public float FallDuration { get; set; }
}
