/*
 * Hands both values and the chosen operator to MathUtility.Compare at each ask, so the branch
 * follows the values of that moment.
 */
using Skyline.Skills.Graph.Variables.Types;

namespace Skyline.Skills.Graph.Nodes.Conditions;

/// <summary>Compares two numbers.</summary>
public sealed class CompareFloatTaskNode : CompareValuesTaskNode
{
    public required FloatSharedVariable Value1 { get; init; }

    public LogicOperator LogicOperator { get; init; }

    public required FloatSharedVariable Value2 { get; init; }

    protected override bool ConditionResult => MathUtility.Compare(Value1, Value2, LogicOperator);
}
