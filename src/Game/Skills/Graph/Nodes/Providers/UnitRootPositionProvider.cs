/*
 * Reads the position of the unit's scene object at each call; the variable must hold a unit.
 */
using System.Numerics;
using Skyline.Skills.Graph.Variables.Types;

namespace Skyline.Skills.Graph.Nodes.Providers;

/// <summary>A unit's position.</summary>
public sealed class UnitRootPositionProvider : AbstractPositionProviderTaskNode
{
    public required UnitSharedVariable Unit { get; init; }

    public override Vector3 Position => Require(Unit).Object.Position;
}
