using System.Collections;
using Skyline.Skills.Graph.Variables;

namespace Skyline.Skills.Graph.Nodes.Conditions;

/// <summary>True for an empty list, and for anything that is no list.</summary>
public sealed class IsEmptyArrayConditionTaskNode : ConditionTaskNode
{
    public required SharedVariable Array { get; init; }

    protected override bool ConditionResult => Array.GetValue() is not IList { Count: > 0 };

    protected override bool IsAvailableToStart => Next is not null;
}
