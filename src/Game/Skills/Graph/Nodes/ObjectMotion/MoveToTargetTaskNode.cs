/*
 * Visits two points through the inherited MoveThrough and keeps the running position in a shared
 * variable.
 */
using System.Collections;
using System.Numerics;
using Skyline.Skills.Graph.Nodes.Providers;
using Skyline.Skills.Graph.Variables.Types;

namespace Skyline.Skills.Graph.Nodes.ObjectMotion;

/// <summary>Moves an object at a constant speed to a start point, and on to a target.</summary>
public sealed class MoveToTargetTaskNode : ObjectMotionTaskNode
{
    public required IPositionProvider StartPosition
    {
        get => RequireOutput<IPositionProvider>("startPosition");
        init => Connect("startPosition", value);
    }

    public required IPositionProvider TargetPosition
    {
        get => RequireOutput<IPositionProvider>("targetPosition");
        init => Connect("targetPosition", value);
    }

    public required FloatSharedVariable Speed { get; init; }

    public Vector3SharedVariable ObjectCurrentPosition { get; init; } = new();

    /// <summary>
    /// The base class measures each step from Position, so a write to this variable from elsewhere
    /// during the motion shifts the object.
    /// </summary>
    public override Vector3 Position { get => ObjectCurrentPosition.Value; protected set => ObjectCurrentPosition.Value = value; }

    /// <summary>
    /// The object travels from where it is to the start point first; it is not put there at once.
    /// </summary>
    protected override IEnumerator Move() => MoveThrough([StartPosition, TargetPosition], Speed);
}
