/*
 * Picks a branch by comparing two integers with the chosen operator.
 */
using Skyline.Skills.Graph.Variables.Types;

namespace Skyline.Skills.Graph.Nodes.Conditions;

/// <summary>Compares two integers in single precision.</summary>
public sealed class CompareIntegerTaskNode : CompareValuesTaskNode
{
    public required IntSharedVariable Value1 { get; init; }

    public LogicOperator LogicOperator { get; init; }

    public required IntSharedVariable Value2 { get; init; }

    /// <summary>
    /// Above 16,777,216 single precision no longer holds each integer: 16,777,217 is compared as
    /// 16,777,216.
    /// </summary>
    protected override bool ConditionResult => MathUtility.Compare(Value1.Value, Value2.Value, LogicOperator);
}
