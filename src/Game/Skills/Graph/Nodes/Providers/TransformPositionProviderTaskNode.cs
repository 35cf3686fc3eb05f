/*
 * Reads the object's position at each call, so a moving object is followed; the variable must hold
 * one.
 */
using System.Numerics;
using Skyline.Skills.Graph.Variables.Types;

namespace Skyline.Skills.Graph.Nodes.Providers;

/// <summary>A scene object's position.</summary>
public sealed class TransformPositionProviderTaskNode : AbstractPositionProviderTaskNode
{
    public required TransformSharedVariable NewPosition { get; init; }

    public override Vector3 Position => Require(NewPosition).Position;
}
