/*
 * Hands a callback to a timed coroutine; the callback turns t into a share of the way through the
 * curve and places the object. Both end points are read at each call, so moving ends are followed.
 */
using System.Collections;
using System.Numerics;
using Skyline.Skills.Graph.Nodes.Providers;
using Skyline.Skills.Graph.Variables.Types;
using Skyline.Utilities.Coroutines;

namespace Skyline.Skills.Graph.Nodes.ObjectMotion;

/// <summary>Moves an object between two points in a fixed time, eased by a curve.</summary>
public sealed class MoveByCurveTaskNode : ObjectMotionTaskNode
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

    public required FloatSharedVariable Duration { get; init; }

    public required CurveSharedVariable Curve { get; init; }

    protected override IEnumerator Move()
    {
        // Move has no yield of its own, so the object is required at the call itself.
        var moved = Require(MovedObject);
        return CoroutineExtention.EndOfFrameLerp(Duration, t =>
        {
            // The callback cannot stop the coroutine, so an unwanted object is simply left where
            // it is.
            if (IsWanted(moved))
            {
                // The clamp keeps the object between the points: a curve value of 1.2 gives the
                // target itself.
                var share = Math.Clamp(Require(Curve).Evaluate(t), 0f, 1f);
                moved.Position = Position = Vector3.Lerp(StartPosition.Position, TargetPosition.Position, share);
            }
        });
    }
}
