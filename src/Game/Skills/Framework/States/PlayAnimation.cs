using System.Collections;
using Skyline.Engine.Coroutines;
using Skyline.Presentation.Animation;

namespace Skyline.Skills.Framework.States;

/// <summary>Plays one animation to its end.</summary>
public sealed class PlayAnimation(IUnitAnimator animator) : IPayloadState<AnimatorTriggerInfo>
{
    private AnimatorTriggerInfo _trigger = new();

    /// <summary>Raised with the name of each animation event.</summary>
    public event Action<string>? HandleTrigger;

    public void Enter(AnimatorTriggerInfo trigger)
    {
        animator.RegisterAnimatorEvent(AnimatorEventsListener);
        _trigger = trigger;
    }

    public void Exit() => animator.UnregisterAnimatorEvent(AnimatorEventsListener);

    public IEnumerator Play() => Play(1f);

    /// <param name="durationScale">The share of the animation that is waited for.</param>
    public IEnumerator Play(float durationScale)
    {
        yield return Wait.Seconds(animator.SetTrigger(_trigger) * durationScale);
    }

    public void Interrupt() => Exit();

    private void AnimatorEventsListener(string eventName) => HandleTrigger?.Invoke(eventName);
}
