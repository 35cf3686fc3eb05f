using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Units.Attributes;

namespace Skyline.Skills.Combat;

/// <summary>A series of attacks. Skills send copies of their damage.</summary>
public sealed class ComboModel
{
    /// <summary>The nearest and the farthest that a target should be at the start.</summary>
    public Vector2 OptimalUsageDistance { get; init; }

    /// <summary>One animation plays all attacks.</summary>
    public bool UseSingleAnimation { get; init; }

    public AnimatorTriggerInfo SingleAnimation { get; init; } = new();

    public List<DamageObject> Attacks { get; init; } = [];

    /// <summary>A unit that holds one of these skips the final hit on a target that died early.</summary>
    public List<UnitAttribute> FinalAttackBlockerAttributes { get; init; } = [];

    /// <summary>Makes a basic attack play this combo.</summary>
    public AttackSkillModel InitModel(AttackSkillModel model)
    {
        model.SkillFamily = SkillFamilies.Attack;
        model.Combo = this;
        model.UsageRange = OptimalUsageDistance;
        return model;
    }

    /// <summary>The attack to end with after an early kill: the next knockdown, else the last.</summary>
    public int FindFinalAttack(int after)
    {
        var knockDown = Attacks.FindIndex(after + 1, static attack => attack.HasAttributes(DamageAttributesUtility.KnockDown));
        return knockDown >= 0 ? knockDown : Attacks.Count - 1;
    }
}
