/*
 * Reads a direction from the connected node and turns it; GetTargetInRayFromBoneTaskNode calls
 * Rotate directly.
 */
using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Skills.Graph.Variables.Types;

namespace Skyline.Skills.Graph.Nodes.Providers;

/// <summary>A direction turned by Euler angles about its own axes.</summary>
public sealed class RotateVectorUtilityProvider : AbstractPositionProviderTaskNode
{
    public required IPositionProvider VectorNode
    {
        get => RequireOutput<IPositionProvider>("vectorNode");
        init => Connect("vectorNode", value);
    }

    public required Vector3SharedVariable ExtraRotation { get; init; }

    public override Vector3 Position => Rotate(VectorNode.Position, ExtraRotation.Value);

    /// <summary>
    /// The Euler turn acts on forward before the look rotation does, which makes the angles
    /// relative to the direction. The direction's length is lost.
    /// </summary>
    public static Vector3 Rotate(Vector3 direction, Vector3 degrees) =>
        Vector3.Transform(Maths.Forward, Maths.LookRotation(direction) * Maths.Euler(degrees));
}
