/*
 * On entry, puts the attribute into the damage's data; a missing attribute or damage leaves
 * everything as it is.
 */
using Skyline.Skills.Graph.Variables.Types;

namespace Skyline.Skills.Graph.Nodes.Hits;

/// <summary>Adds an attribute to the damage record in a variable.</summary>
public sealed class AddDamageAttributeTaskNode : TwoSideSkillNode
{
    public required DamageSharedVariable Damage { get; init; }

    public required DamageAttributeSharedVariable DamageAttribute { get; init; }

    protected override void OnEnter()
    {
        if (DamageAttribute.Value is { } attribute)
        {
            // Changes the held collection itself, so whoever shares it sees the new attribute.
            Damage.Value?.Data.Attributes.Add(attribute);
        }
    }
}
