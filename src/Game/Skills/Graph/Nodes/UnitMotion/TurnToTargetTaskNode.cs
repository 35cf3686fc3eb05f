/*
 * Halts the unit and turns it towards the target's object, then waits for the end of the frame.
 */
using System.Collections;
using Skyline.Engine.Coroutines;
using Skyline.Movement;
using Skyline.Skills.Graph.Variables.Types;

namespace Skyline.Skills.Graph.Nodes.UnitMotion;

/// <summary>Stops and faces a unit, if there is one.</summary>
public sealed class TurnToTargetTaskNode : UnitTaskNode
{
    public required UnitSharedVariable Target { get; init; }

    public bool IgnoreMovementState { get; init; }

    public override bool Instant => false;

    public override IEnumerator OnUpdate()
    {
        // Without a target the routine ends at once: the unit is not stopped and no wait is added.
        if (Target.Existing is { } target)
        {
            Actor.Movement.StopMove();
            MovementUtility.LookAtTarget(Actor.Movement, target.Object, IgnoreMovementState);
            yield return Wait.EndOfFrame;
        }
    }
}
