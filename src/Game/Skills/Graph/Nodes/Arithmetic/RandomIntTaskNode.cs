/*
 * On entry, asks the default random service for a number between the two bounds and writes it to
 * Result.
 */
using Skyline.Skills.Graph.Variables.Types;
using Skyline.Utilities.Randomness;

namespace Skyline.Skills.Graph.Nodes.Arithmetic;

/// <summary>Draws an integer from a range.</summary>
public sealed class RandomIntTaskNode : TwoSideSkillNode
{
    public BoolSharedVariable IncludeLast { get; init; } = new();

    public IntSharedVariable RangeMin { get; init; } = new();

    public required IntSharedVariable RangeMax { get; init; }

    public required IntSharedVariable Result { get; init; }

    /// <summary>
    /// IncludeLast raises the upper bound by 1: with RangeMax 5, Range receives 6 when it is set
    /// and 5 when not.
    /// </summary>
    protected override void OnEnter() =>
        Result.Value = RandomServiceProvider.GetDefault().Range(RangeMin.Value, RangeMax.Value + (IncludeLast.Value ? 1 : 0));
}
