using Skyline.Presentation.Animation;

namespace Skyline.Combat.Reactions;

/// <summary>The unit is stunned.</summary>
public sealed class StunnReactionData : UnitReactionData
{
    /// <summary>Seconds, before the unit's resistance.</summary>
    public float RecoveryDuration { get; set; }

    public AnimatorTriggerInfo StunnAnimation { get; set; } = new();
}
