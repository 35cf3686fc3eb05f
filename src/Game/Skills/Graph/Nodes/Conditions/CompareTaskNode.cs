using Skyline.Skills.Graph.Variables;

namespace Skyline.Skills.Graph.Nodes.Conditions;

/// <summary>True when two values of any type are there and equal.</summary>
public sealed class CompareTaskNode : CompareValuesTaskNode
{
    public required SharedVariable Value1 { get; init; }

    public required SharedVariable Value2 { get; init; }

    protected override bool ConditionResult => Value1.GetValue()?.Equals(Value2.GetValue()) == true;
}
