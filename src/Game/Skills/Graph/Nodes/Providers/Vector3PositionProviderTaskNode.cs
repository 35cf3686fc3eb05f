/*
 * Passes on the variable's current value, so that a stored vector can feed a position port.
 */
using System.Numerics;
using Skyline.Skills.Graph.Variables.Types;

namespace Skyline.Skills.Graph.Nodes.Providers;

/// <summary>The value of a vector variable.</summary>
public sealed class Vector3PositionProviderTaskNode : AbstractPositionProviderTaskNode
{
    public required Vector3SharedVariable Vector { get; init; }

    public override Vector3 Position => Vector.Value;
}
