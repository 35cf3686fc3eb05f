/*
 * Picks its branch by the flag, and can launch whenever the picked branch leads somewhere.
 */
using Skyline.Skills.Graph.Variables.Types;

namespace Skyline.Skills.Graph.Nodes.Conditions;

/// <summary>Branches on a flag.</summary>
public sealed class BoolConditionTaskNode : ConditionTaskNode
{
    public required BoolSharedVariable Value { get; init; }

    public bool NotOperator { get; init; }

    /// <summary>
    /// Differing values give true, so a false flag passes when NotOperator is set.
    /// </summary>
    protected override bool ConditionResult => Value.Value != NotOperator;

    protected override bool IsAvailableToStart => Next is not null;
}
