/*
 * Gives one Move order from the stored direction and yields once, so the next node comes a frame
 * later; it does not stop the unit.
 */
using System.Collections;
using Skyline.Skills.Graph.Variables.Types;

namespace Skyline.Skills.Graph.Nodes.UnitMotion;

/// <summary>Walks in a direction for one frame.</summary>
public sealed class MoveToDirectionTaskNode : UnitTaskNode
{
    public required Vector2SharedVariable Direction { get; init; }

    public override bool Instant => false;

    public override IEnumerator OnUpdate()
    {
        Actor.Movement.Move(Direction.Value, isRun: false);
        yield return null;
    }
}
