/*
 * Returns the body's forward vector as Position, so readers must take it as a direction, not a
 * point.
 */
using System.Numerics;
using Skyline.Skills.Graph.Variables.Types;

namespace Skyline.Skills.Graph.Nodes.Providers;

/// <summary>A unit's forward direction.</summary>
public sealed class UnitRootRotationProvider : AbstractPositionProviderTaskNode
{
    public required UnitSharedVariable Unit { get; init; }

    public override Vector3 Position => Require(Unit).Body.Forward;
}
