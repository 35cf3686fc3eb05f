/*
 * Orders a move towards the target once a frame until the gap between the colliders is under 0.2
 * or the node is interrupted. The ForceMoving attribute and the input lock last as long as the
 * loop; the finally block takes both back, also when the routine is disposed halfway.
 */
using System.Collections;
using System.Numerics;
using Skyline.Skills.Graph.Variables.Types;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Skills.Graph.Nodes.UnitMotion;

/// <summary>Walks or runs up to a unit, with the stick switched off.</summary>
public sealed class MoveToUnitTaskNode : UnitTaskNode
{
    private const float ArrivalDistance = 0.2f;

    public BoolSharedVariable IsRun { get; init; } = new();

    public required UnitSharedVariable Target { get; init; }

    public override bool Instant => false;

    public override IEnumerator OnUpdate()
    {
        var (unit, target) = (Actor, Require(Target));
        unit.State.Attributes.TryApply(UnitAttributesUtility.ForceMoving);
        unit.State.DisableMovementInput = true;
        try
        {
            while (UnitUtils.DistanceBetweenColliders(unit, target) >= ArrivalDistance && !IsInterrupted)
            {
                var offset = target.Body.Position - unit.Body.Position;
                // Height is left out: an offset of (3, 1, 4) moves along (3, 4).
                unit.Movement.Move(new Vector2(offset.X, offset.Z), IsRun.Value);
                yield return null;
            }
        }
        finally
        {
            // Not in OnExit: a stopped parallel chain never exits its node.
            unit.State.Attributes.TryRemove(UnitAttributesUtility.ForceMoving);
            unit.State.DisableMovementInput = false;
        }

        // Reached only when the loop ends by itself, not when the routine is disposed.
        unit.Movement.StopMove();
    }
}
