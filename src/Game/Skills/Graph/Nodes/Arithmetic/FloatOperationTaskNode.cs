/*
 * Computes once, on entering the node, and stores what MathUtility.Operation returns.
 */
using Skyline.Skills.Graph.Variables.Types;

namespace Skyline.Skills.Graph.Nodes.Arithmetic;

/// <summary>Combines two numbers.</summary>
public sealed class FloatOperationTaskNode : NumberOperationTaskNode
{
    public FloatSharedVariable Value1 { get; init; } = new();

    public MathOperator Action { get; init; }

    public required FloatSharedVariable Value2 { get; init; }

    /// <summary>
    /// May be the same variable as Value1, for a running total, as it is written after the
    /// operation returns.
    /// </summary>
    public required FloatSharedVariable Result { get; init; }

    protected override void OnEnter() => Result.Value = MathUtility.Operation(Value1, Value2, Action);
}
