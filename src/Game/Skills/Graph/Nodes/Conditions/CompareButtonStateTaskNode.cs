/*
 * Reads both button states afresh at each ask and takes the true branch when they match, the false
 * one otherwise.
 */
using Skyline.Skills.Graph.Variables.Types;

namespace Skyline.Skills.Graph.Nodes.Conditions;

/// <summary>True when two button states are equal.</summary>
public sealed class CompareButtonStateTaskNode : CompareValuesTaskNode
{
    public required ButtonStateSharedVariable Value1 { get; init; }

    public required ButtonStateSharedVariable Value2 { get; init; }

    protected override bool ConditionResult => Value1.Value == Value2.Value;
}
