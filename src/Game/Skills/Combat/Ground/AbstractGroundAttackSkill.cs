/*
 * Provides the common course of a ground attack, leaving the animation and the reaction to its
 * events to subclasses. OnUse registers for animator events before starting the sequence, so that
 * AnimatorEventsListener is ready when the animation begins, and FinalizeSkill unregisters.
 */
using System.Collections;
using Skyline.Configuration;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.States;
using Skyline.Units;

namespace Skyline.Skills.Combat.Ground;

/// <summary>Turns to the first target found, if any, and plays one animation whose event attacks.</summary>
public abstract class AbstractGroundAttackSkill<T>(IUnit unit, T data, IConfigProviderService configProviderService)
    : AbstractActiveSkill<T>(unit, data, configProviderService)
    where T : ActiveSkillModel
{
    /// <summary>
    /// Looked up at each read, so the target at the hit event may differ from the one at the start.
    /// </summary>
    protected IUnit? SelectedTarget => FoundTargets.FirstIfExists();

    protected abstract AnimatorTriggerInfo Animation { get; }

    protected override void OnUse(ButtonState buttonState)
    {
        TryInitTarget(SelectedTarget);
        RegisterAnimatorEvents();
        StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        // The state is entered without a target too, and then receives null.
        StateMachine.Enter<TurnToTarget, SceneObject?>(SelectedTarget?.Body.Transform);
        yield return StartTrigger(Animation);
        SkillComplete();
    }

    protected override void FinalizeSkill() => UnregisterAnimatorEvents();
}
