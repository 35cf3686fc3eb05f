using Skyline.Combat.Damage;
using Skyline.Units.Attributes;

namespace Skyline.Skills.Combat;

/// <summary>Damage helpers of the attack skills.</summary>
internal static class DamageExtensions
{
    /// <summary>Marks a damage copy as the end of its combo.</summary>
    public static DamageObject AsComboEnd(this DamageObject damage)
    {
        if (!damage.HasAttributes(DamageAttributesUtility.ComboFinished))
        {
            damage.Data.Attributes.Add(DamageAttributesUtility.ComboFinished);
        }

        return damage;
    }
}
