/*
 * Toggles or resets one named trigger on entry, as Reset says.
 */
using Skyline.Skills.Graph.Variables.Types;

namespace Skyline.Skills.Graph.Nodes.Visuals;

/// <summary>Fires a trigger of the animator, or resets it.</summary>
public sealed class SetAnimationTriggerTaskNode : UnitTaskNode
{
    public required StringSharedVariable Parameter { get; init; }

    public bool Reset { get; init; }

    protected override void OnEnter()
    {
        if (Reset)
        {
            // A reset with no unit is skipped, while firing goes through Actor, which requires
            // one.
            Unit.Value?.Animator.ResetTrigger(Require(Parameter));
        }
        else
        {
            Actor.Animator.ToggleTrigger(Require(Parameter));
        }
    }
}
