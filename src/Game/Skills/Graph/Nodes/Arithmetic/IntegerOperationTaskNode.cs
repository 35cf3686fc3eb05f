/*
 * On entry, applies Action to the two integers through MathUtility and stores the whole part of
 * the answer in Result.
 */
using Skyline.Skills.Graph.Variables.Types;

namespace Skyline.Skills.Graph.Nodes.Arithmetic;

/// <summary>Combines two integers in single precision and truncates the result.</summary>
public sealed class IntegerOperationTaskNode : NumberOperationTaskNode
{
    public IntSharedVariable Value1 { get; init; } = new();

    public MathOperator Action { get; init; }

    public required IntSharedVariable Value2 { get; init; }

    public required IntSharedVariable Result { get; init; }

    protected override void OnEnter()
    {
        var result = MathUtility.Operation(Value1.Value, Value2.Value, Action);
        // The cast drops the fraction, so 3.5 becomes 3 and -3.5 becomes -3; positive infinity is
        // stored as int.MinValue.
        Result.Value = float.IsPositiveInfinity(result) ? int.MinValue : (int)result;
    }
}
