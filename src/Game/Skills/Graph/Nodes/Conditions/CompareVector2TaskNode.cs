/*
 * Picks a branch by whether two vectors agree within Tolerance on both axes.
 */
using System.Numerics;
using Skyline.Skills.Graph.Variables.Types;

namespace Skyline.Skills.Graph.Nodes.Conditions;

/// <summary>True when two vectors are nearly equal.</summary>
public sealed class CompareVector2TaskNode : CompareValuesTaskNode
{
    private const float Tolerance = 0.001f;

    public required Vector2SharedVariable Value1 { get; init; }

    public required Vector2SharedVariable Value2 { get; init; }

    /// <summary>
    /// Each axis is judged alone: a difference of (0.0005, 0.002) fails on Y.
    /// </summary>
    protected override bool ConditionResult => Vector2.Abs(Value1.Value - Value2.Value) is { X: < Tolerance, Y: < Tolerance };
}
