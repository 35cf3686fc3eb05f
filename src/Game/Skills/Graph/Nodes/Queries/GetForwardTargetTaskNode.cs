/*
 * Looks ahead from half the unit's height and stores what it finds; without a unit the output is
 * emptied.
 */
using Skyline.Engine.Core.Numerics;
using Skyline.Skills.Graph.Variables.Types;

namespace Skyline.Skills.Graph.Nodes.Queries;

/// <summary>Finds the unit straight ahead, at waist height.</summary>
public sealed class GetForwardTargetTaskNode : RayTargetTaskNode
{
    public required FloatSharedVariable Distance { get; init; }

    /// <summary>
    /// A height of 2 at a scale of 1.5 lifts the start by 1.5.
    /// </summary>
    protected override void OnEnter() =>
        OutputTarget.Value = Unit.Value is { Body: var body, Object: var root }
            ? FindUnit(root.Position + Maths.Up * (body.Height * root.LocalScale.Y / 2f), body.Forward, Distance)
            : null;
}
