using Skyline.Skills.Graph.Variables;
using Skyline.Skills.Graph.Variables.Types;

namespace Skyline.Skills.Graph.Nodes.Conditions;

/// <summary>True when a variable holds null, or, inverted, when it does not.</summary>
public sealed class CompareIsNullTaskNode : CompareValuesTaskNode
{
    public required SharedVariable Value { get; init; }

    public BoolSharedVariable Not { get; init; } = new();

    protected override bool ConditionResult => Value.GetValue() is null != Not.Value;
}
