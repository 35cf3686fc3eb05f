using Skyline.Combat.Damage;
using Skyline.Units.Attributes;

namespace Skyline.Combat.Handlers.Modificators;

/// <summary>Changes a damage's attributes.</summary>
public sealed class DamageAttributeAttacksModificator : IAttackModificator
{
    public List<DamageAttribute> AddAttributes { get; init; } = [];

    public List<DamageAttribute> RemoveAttributes { get; init; } = [];

    public void Modify(DamageObject damageObject)
    {
        var attributes = damageObject.Data.Attributes;
        foreach (var attribute in RemoveAttributes)
        {
            attributes.Remove(attribute);
        }

        attributes.AddRange(AddAttributes);
    }
}
