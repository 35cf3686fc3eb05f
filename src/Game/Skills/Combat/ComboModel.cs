using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Presentation.Animation;
using Skyline.Units.Attributes;

namespace Skyline.Skills.Combat;

/// <summary>Blows that follow one another. Skills send copies of them.</summary>
public sealed class ComboModel
{
    /// <summary>The nearest and the farthest that a target should be at the start.</summary>
    public Vector2 OptimalUsageDistance { get; init; }

    /// <summary>One animation plays all blows, instead of one for each.</summary>
    public bool UseSingleAnimation { get; init; }

    public AnimatorTriggerInfo SingleAnimation { get; init; } = new();

    public List<DamageObject> Attacks { get; init; } = [];

    /// <summary>Whoever holds one of these strikes no final blow at a target that died early.</summary>
    public List<UnitAttribute> FinalAttackBlockerAttributes { get; init; } = [];

    /// <summary>Makes a basic attack play this combo.</summary>
    public AttackSkillModel InitModel(AttackSkillModel model)
    {
        (model.SkillFamily, model.Combo, model.UsageRange) = ("Attack", this, OptimalUsageDistance);
        return model;
    }

    /// <summary>The blow to end with once the target of another one died: the next that knocks down, else the last.</summary>
    public int FindFinalAttack(int after)
    {
        var knockDown = Attacks.FindIndex(after + 1, static attack => attack.HasAttributes(DamageAttributesUtility.KnockDown));
        return knockDown >= 0 ? knockDown : Attacks.Count - 1;
    }
}
