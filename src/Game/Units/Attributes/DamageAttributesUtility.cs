using Skyline.Combat.Damage;

namespace Skyline.Units.Attributes;

/// <summary>All attributes that a hit can carry.</summary>
public static class DamageAttributesUtility
{
    public static readonly DamageAttribute DisableFacing = new("IgnoreAutoFacing");
    public static readonly DamageAttribute PullToSource = new("PullToSource");
    public static readonly DamageAttribute ComboFinished = new("ComboFinished");
    public static readonly DamageAttribute KnockDown = new("KnockDown");
    public static readonly DamageAttribute IgnoreTeam = new("IgnoreTeam");
    public static readonly DamageAttribute NoFocus = new("NoFocus");
    public static readonly DamageAttribute CanAttackLayingTargets = new("CanAttackLayingTargets");
    public static readonly DamageAttribute IgnoreDeathValidationReactions = new("IgnoreDeathValidationReactions");
    public static readonly DamageAttribute Ranged = new("Ranged");

    public static bool PassedCondition(
        IReadOnlyList<DamageAttribute> attributes, DamageAttribute attribute, AttributeConditionOperator conditionOperator)
    {
        for (var i = 0; i < attributes.Count; i++)
        {
            if (attributes[i] == attribute)
            {
                return conditionOperator == AttributeConditionOperator.Included;
            }
        }

        return conditionOperator == AttributeConditionOperator.Excluded;
    }

    public static bool HasAttributes(this DamageObject damage, params ReadOnlySpan<DamageAttribute> attributes)
    {
        foreach (var attribute in attributes)
        {
            if (!damage.Data.Attributes.Contains(attribute))
            {
                return false;
            }
        }

        return true;
    }
}
