using Skyline.Presentation.Animation;

namespace Skyline.Combat.Reactions;

/// <summary>The unit is thrown up into the air.</summary>
public sealed class LaunchUpReactionData : UnitReactionData
{
    public AnimatorTriggerInfo HitInfo { get; set; } = new();

    public AnimatedCurveData HeightCurveData { get; set; } = new();
}
