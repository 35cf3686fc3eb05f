using Skyline.Combat.Damage;
using Skyline.Presentation.Animation;

namespace Skyline.Combat.Reactions;

/// <summary>The unit hits the ground and lies there.</summary>
public sealed class GroundHitReactionData : UnitReactionData
{
    /// <summary>Without a name the last hit decides.</summary>
    public AnimatorTriggerInfo KnockDownAnimation { get; set; } = new();

    public DamageObject? GroundHitDamage { get; set; }

    public override bool HasDeathValidator => true;
}
