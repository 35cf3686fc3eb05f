/*
 * Asks the damage for the attribute and branches on the answer.
 */
using Skyline.Skills.Graph.Variables.Types;
using Skyline.Units.Attributes;

namespace Skyline.Skills.Graph.Nodes.Conditions;

/// <summary>True when a damage carries an attribute.</summary>
public sealed class HasDamageAttributeTaskNode : ConditionTaskNode
{
    public required DamageSharedVariable Damage { get; init; }

    public required DamageAttributeSharedVariable Attribute { get; init; }

    /// <summary>
    /// A missing attribute or damage gives false, so the false branch is taken and no error is
    /// raised.
    /// </summary>
    protected override bool ConditionResult => Attribute.Value is { } attribute && Damage.Value?.HasAttributes(attribute) == true;
}
