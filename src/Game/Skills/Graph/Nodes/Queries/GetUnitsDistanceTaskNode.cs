/*
 * Writes one of two measures into the same variable, as the flag decides: between colliders, or
 * between the positions of the scene objects.
 */
using System.Numerics;
using Skyline.Skills.Graph.Variables.Types;
using Skyline.Units;

namespace Skyline.Skills.Graph.Nodes.Queries;

/// <summary>Measures the distance between two units, or between their colliders.</summary>
public sealed class GetUnitsDistanceTaskNode : UnitTaskNode
{
    public required UnitSharedVariable Target { get; init; }

    public BoolSharedVariable BetweenColliders { get; init; } = new();

    public required FloatSharedVariable Distance { get; init; }

    /// <summary>
    /// The collider branch hands both units on unchecked by Require, while the other needs a
    /// target.
    /// </summary>
    protected override void OnEnter() =>
        Distance.Value = BetweenColliders.Value
            ? UnitUtils.DistanceBetweenColliders(Unit.Value, Target.Value)
            : Vector3.Distance(Actor.Object.Position, Require(Target).Object.Position);
}
