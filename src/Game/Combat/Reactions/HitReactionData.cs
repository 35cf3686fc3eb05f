using Skyline.Combat.Damage;
using Skyline.Units.Attributes;

namespace Skyline.Combat.Reactions;

/// <summary>The unit flinches.</summary>
public sealed class HitReactionData : UnitReactionData
{
    public HitReactionData()
    {
    }

    public HitReactionData(DamageObject damage)
    {
        HitIndex = damage.Effects.HitAnimationIndex;
        DisableControlDistance = !damage.HasAttributes(DamageAttributesUtility.PullToSource);
    }

    public int HitIndex { get; set; }

    public bool DisableControlDistance { get; set; } = true;

    /// <summary>The unit can't die before the reaction ends.</summary>
    public bool BlockDeath { get; set; }

    public override bool HasDeathValidator => BlockDeath;
}
