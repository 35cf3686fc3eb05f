using Skyline.Combat.Damage;
using Skyline.Units.Attributes;

namespace Skyline.Skills.Combat;

/// <summary>What attack skills add to the blows that they send.</summary>
internal static class DamageExtensions
{
    /// <summary>Marks a copy of a blow as the end of its combo.</summary>
    public static DamageObject AsComboEnd(this DamageObject damage)
    {
        if (!damage.HasAttributes(DamageAttributesUtility.ComboFinished))
        {
            damage.Data.Attributes.Add(DamageAttributesUtility.ComboFinished);
        }

        return damage;
    }
}
