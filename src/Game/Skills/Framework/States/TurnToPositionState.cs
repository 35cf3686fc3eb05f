/*
 * Does the whole turn in Enter, so Play ends without yielding and is there only because each state
 * must have one.
 */
using System.Collections;
using System.Numerics;
using Skyline.Units;

namespace Skyline.Skills.Framework.States;

/// <summary>Faces a position at once.</summary>
public sealed class TurnToPositionState(IUnit unit) : BaseSkillState(unit), IPayloadState<Vector3>
{
    public void Enter(Vector3 position) => Unit.Movement.LookAtTarget(position, ignoreState: true);

    public override IEnumerator Play()
    {
        yield break;
    }
}
