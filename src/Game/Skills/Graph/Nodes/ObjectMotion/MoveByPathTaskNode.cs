/*
 * Joins the start, the path's points and the target into one array, which the inherited
 * MoveThrough visits in order.
 */
using System.Collections;
using Skyline.Skills.Graph.Nodes.Providers;
using Skyline.Skills.Graph.Variables.Types;

namespace Skyline.Skills.Graph.Nodes.ObjectMotion;

/// <summary>Moves an object at a constant speed to a start point, along a path, and on to a target.</summary>
public sealed class MoveByPathTaskNode : ObjectMotionTaskNode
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

    public required AbstractPathProviderTaskNode Path
    {
        get => RequireOutput<AbstractPathProviderTaskNode>("path");
        init => Connect("path", value);
    }

    public required FloatSharedVariable Speed { get; init; }

    /// <summary>
    /// The list of points is fixed when the motion starts, but each point's position is still read
    /// every frame. Two path points give four stops; an empty path leaves the start and the target.
    /// </summary>
    protected override IEnumerator Move() => MoveThrough([StartPosition, .. Path.Path, TargetPosition], Speed);
}
