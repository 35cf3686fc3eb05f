using Skyline.Presentation.Animation;

namespace Skyline.Combat.Reactions;

/// <summary>The unit comes down along an animation.</summary>
public class TweenedLandReactionData : UnitReactionData
{
    public AnimatorTriggerInfo FallAnimation { get; set; } = new();
}
