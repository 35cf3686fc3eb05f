/*
 * Plays an attack animation and sends its damage to one target at each hit event, so a clip with
 * two such events sends it twice. Enter registers the listener before Play sets the trigger, and
 * Exit removes it, so that later clips of the unit don't strike through this state.
 */
using System.Collections;
using Skyline.Engine.Coroutines;
using Skyline.Presentation.Animation;
using Skyline.Units;

namespace Skyline.Skills.Framework.States;

/// <summary>Plays an attack that damages one target on each hit event.</summary>
public sealed class DamageAnimation(IUnit unit) : BaseSkillState(unit), IPayloadState<DamageAnimationSettings>
{
    private DamageAnimationSettings _settings = null!;

    /// <inheritdoc cref="PlayAnimation.HandleTrigger"/>
    public event Action<string>? HandleTrigger;

    public void Enter(DamageAnimationSettings settings)
    {
        Unit.Animator.RegisterAnimatorEvent(AnimatorEventsListener);
        _settings = settings;
    }

    public override void Exit() => Unit.Animator.UnregisterAnimatorEvent(AnimatorEventsListener);

    public override IEnumerator Play()
    {
        yield return Wait.Seconds(Unit.Animator.SetTrigger(_settings.AnimatorTrigger));
    }

    private void AnimatorEventsListener(string eventName)
    {
        // Subscribers hear of the event before the damage goes out, so they can still act ahead of
        // the hit.
        HandleTrigger?.Invoke(eventName);
        if (eventName == AnimatorEventsConfig.CHECK_FOR_HIT)
        {
            Unit.CombatManager.SendDamage(_settings.Damage, [_settings.Target]);
        }
    }
}
