/*
 * Takes off the ForceMoving attribute before it stops the movement, all within OnEnter.
 */
using Skyline.Units.Attributes;

namespace Skyline.Skills.Graph.Nodes.UnitMotion;

/// <summary>Stops a unit.</summary>
public sealed class StopMoveTaskNode : UnitTaskNode
{
    protected override void OnEnter()
    {
        Actor.State.Attributes.TryRemove(UnitAttributesUtility.ForceMoving);
        Actor.Movement.StopMove();
    }
}
