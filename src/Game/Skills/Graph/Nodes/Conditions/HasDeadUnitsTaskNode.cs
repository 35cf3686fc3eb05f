using Skyline.Skills.Graph.Variables.Types;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Skills.Graph.Nodes.Conditions;

/// <summary>True when a unit of a list is dying.</summary>
public sealed class HasDeadUnitsTaskNode : ConditionTaskNode
{
    public required UnitListSharedVariable Units { get; init; }

    protected override bool ConditionResult =>
        Units.Value?.Exists(static unit => UnitUtils.HasAttribute(unit, UnitAttributesUtility.Dying)) == true;
}
