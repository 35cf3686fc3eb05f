/*
 * Turns the unit in Enter towards where the object is at that moment; null leaves the facing
 * alone, and Play has nothing left to do.
 */
using System.Collections;
using Skyline.Engine.Scenes;
using Skyline.Units;

namespace Skyline.Skills.Framework.States;

/// <summary>Turns the unit to an object at once.</summary>
public sealed class TurnToTarget(IUnit unit) : BaseSkillState(unit), IPayloadState<SceneObject?>
{
    public void Enter(SceneObject? target)
    {
        if (target is not null)
        {
            Unit.Movement.LookAtTarget(target.Position, ignoreState: true);
        }
    }

    public override IEnumerator Play()
    {
        yield break;
    }
}
