/*
 * Frames a staged attack: OnUse takes the first found target, changes the hero's layer and
 * gravity, listens to animation events and starts the sequence that a derived class supplies.
 * FinalizeSkill puts the body back in order, so an override has to call it. TurnToEnemy and Play
 * are steps for those sequences and run through the shared state machine.
 */
using System.Collections;
using Skyline.Configuration;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.States;
using Skyline.Units;

namespace Skyline.Skills.Combat.Finishers;

/// <summary>A staged attack on one enemy, during which the hero ignores gravity and other units.</summary>
public abstract class AbstractFinisherSkill<T>(IUnit unit, T data, IConfigProviderService configProviderService)
    : AbstractActiveSkill<T>(unit, data, configProviderService)
    where T : ActiveSkillModel
{
    /// <summary>Set for the whole of a use.</summary>
    protected IUnit SelectedEnemy { get; private set; } = null!;

    protected override void OnUse(ButtonState buttonState)
    {
        if (FoundTargets is not [var enemy, ..])
        {
            Interrupt();
            return;
        }

        // The assignment is evaluated before the call, so SelectedEnemy is set before animation
        // events are registered and the sequence starts, both of which may read it.
        TryInitTarget(SelectedEnemy = enemy);
        UnitUtils.UseSkillLayer(UnitBody);
        UnitBody.Gravity = false;
        RegisterAnimatorEvents();
        StartSkillSequence();
    }

    protected override void FinalizeSkill()
    {
        UnregisterAnimatorEvents();
        UnitUtils.MadeNonInvulnerable(Unit);
        UnitUtils.RestoreLayer(Unit);
        UnitBody.MoveBodyToAnimator();
        UnitBody.Gravity = true;
    }

    protected void TurnToEnemy() => StateMachine.Enter<TurnToTarget, SceneObject?>(SelectedEnemy.Body.Transform);

    protected IEnumerator Play(AnimatorTriggerInfo animation) => StateMachine.Enter<PlayAnimation, AnimatorTriggerInfo>(animation).Play();
}
