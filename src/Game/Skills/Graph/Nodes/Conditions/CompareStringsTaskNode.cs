/*
 * Picks a branch by an ordinal, case-sensitive comparison of two texts.
 */
using Skyline.Skills.Graph.Variables.Types;

namespace Skyline.Skills.Graph.Nodes.Conditions;

/// <summary>True when two texts are there and equal.</summary>
public sealed class CompareStringsTaskNode : CompareValuesTaskNode
{
    public required StringSharedVariable Value1 { get; init; }

    public required StringSharedVariable Value2 { get; init; }

    /// <summary>
    /// The pattern rejects null first, so two missing texts do not count as equal.
    /// </summary>
    protected override bool ConditionResult => Value1.Value is { } text && text == Value2.Value;
}
