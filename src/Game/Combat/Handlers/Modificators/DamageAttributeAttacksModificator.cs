/*
 * Edits the damage's own attributes in place, so conditions that later handlers test against them
 * see the new set.
 */
using Skyline.Combat.Damage;
using Skyline.Units.Attributes;

namespace Skyline.Combat.Handlers.Modificators;

/// <summary>Changes a damage's attributes.</summary>
public sealed class DamageAttributeAttacksModificator(DamageAttributeAttacksModificatorData data) : IAttackModificator
{
    public void Modify(DamageObject damageObject)
    {
        var attributes = damageObject.Data.Attributes;
        // Removal comes before adding, so an attribute named in both settings ends up present:
        // with A and B on the damage and B in both, B goes and then comes back.
        foreach (var attribute in data.RemoveAttributes)
        {
            attributes.Remove(attribute);
        }

        attributes.AddRange(data.AddAttributes);
    }
}

/// <summary>Settings of a <see cref="DamageAttributeAttacksModificator"/>.</summary>
public sealed class DamageAttributeAttacksModificatorData : AbstractAttackModificatorData
{
    public List<DamageAttribute> AddAttributes { get; init; } = [];

    public List<DamageAttribute> RemoveAttributes { get; init; } = [];

    public override IAttackModificator CreateModificator() => new DamageAttributeAttacksModificator(this);
}
