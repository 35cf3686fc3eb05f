/*
 * Runs the preset's condition on the unit and branches on the result.
 */
using Skyline.Skills.Graph.Variables.Types;
using Skyline.Units.Conditions;

namespace Skyline.Skills.Graph.Nodes.Conditions;

/// <summary>True when a unit passes a condition.</summary>
public sealed class IsUnitPassConditionTaskNode : ConditionTaskNode
{
    public required UnitConditionPreset ConditionPreset { get; init; }

    public required UnitSharedVariable Unit { get; init; }

    /// <summary>
    /// Without a unit the preset is not asked and the answer is false.
    /// </summary>
    protected override bool ConditionResult => Unit.Value is { } unit && ConditionPreset.Condition.IsPassed(unit);
}
