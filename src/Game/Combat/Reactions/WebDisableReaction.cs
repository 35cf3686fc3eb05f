/*
 * Stuns the unit and shows the cocoon, holds it for a time that resistance shortens, then fades
 * the cocoon out. Disable runs the whole effect and ends in FallOff, which
 * TryStopWebDisableReaction can also start early. Every ending passes through OnComplete, which
 * removes the stun and hides the mesh.
 */
using System.Collections;
using Skyline.Engine.Coroutines;
using Skyline.Presentation.Animation;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Stats;
using Skyline.Utilities.Coroutines;

namespace Skyline.Combat.Reactions;

/// <summary>The unit is wrapped in web; resistance shortens it.</summary>
public sealed class WebDisableReaction(IUnit unit) : UnitReaction<WebDisableReactionData>(unit)
{
    private const string Opacity = "_Opacity";

    /// <summary>
    /// True from the start of Disable until the cocoon begins to come off or the run ends.
    /// </summary>
    private bool _canStopReaction;

    /// <summary>Removes the cocoon early, unless it is already coming off.</summary>
    public void TryStopWebDisableReaction()
    {
        if (_canStopReaction)
        {
            CoroutineContainer.Start(FallOff());
        }
    }

    /// <summary>
    /// Runs before the status becomes Running, so this reaction does not interrupt itself.
    /// InterruptAll also clears the queue, so entries waiting behind this one are dropped.
    /// </summary>
    protected override void PreStart() => Unit.CombatManager.ReactionManager.InterruptAll();

    protected override void Start() => CoroutineContainer.Start(Disable());

    protected override void OnComplete()
    {
        _canStopReaction = false;
        Unit.State.Attributes.TryRemove(UnitAttributesUtility.Stunned);
        Unit.Animator.HandleAction("WebDisableComplete");
        Unit.Animator.SetElementState(Data.AvatarMeshElement, false);
    }

    /// <summary>Listeners learn that the web is off before they learn of the interruption.</summary>
    protected override void OnInterrupt()
    {
        // The routine has already been stopped, so the fade can no longer reach 0 by itself.
        SetOpacity(0f);
        Unit.Animator.InterruptToIdle();
        // The status is still Running here, so Complete does the cleanup and reports Success;
        // Interrupt sets Failed afterwards.
        Complete();
    }

    private IEnumerator Disable()
    {
        _canStopReaction = true;
        Unit.State.Attributes.TryApply(UnitAttributesUtility.Stunned);
        Unit.Movement.StopMove();
        Unit.CombatManager.ActiveSkills.InterruptAll();
        SetOpacity(1f);
        Unit.Animator.SetElementState(Data.AvatarMeshElement, true);
        if (HasClip(Data.StunnInfo))
        {
            yield return Wait.Seconds(Unit.Animator.SetTrigger(Data.StunnInfo));
        }

        var idle = IdleDuration();
        // Strong resistance can leave no idle time; the cocoon then comes off right after the
        // first clip.
        if (idle > 0f)
        {
            if (HasClip(Data.IdleInfo))
            {
                Unit.Animator.SetTrigger(Data.IdleInfo);
            }

            yield return Wait.Seconds(idle);
        }

        yield return FallOff();
    }

    private IEnumerator FallOff()
    {
        // Cleared first, so that a second request can't start the fade again.
        _canStopReaction = false;
        var fade = HasClip(Data.IdleExitInfo) ? Unit.Animator.SetTrigger(Data.IdleExitInfo) : 0f;
        // Without an exit clip there is no fade and the cocoon disappears at once.
        if (fade > 0f)
        {
            yield return CoroutineExtention.StartLerp(fade, progress => SetOpacity(1f - progress));
        }

        SetOpacity(0f);
        Complete();
    }

    private static bool HasClip(AnimatorTriggerInfo clip) => clip.ParameterName.Length > 0;

    private float LengthOf(AnimatorTriggerInfo clip) => HasClip(clip) ? Unit.Animator.GetDuration(clip) : 0f;

    /// <summary>
    /// The time left for idling once the entry and exit clips are taken off. With a DisableDuration
    /// of 6, a resistance of 0.5 and clips of 1 and 0.5 seconds, it is 3 - 1.5 = 1.5; long clips
    /// can make it negative.
    /// </summary>
    private float IdleDuration()
    {
        var recovery = (1f - Unit.Stats.GetStat(StatsUtility.WEB_DISABLE_RESISTANCE_FACTOR)) * Data.DisableDuration;
        return recovery - LengthOf(Data.StunnInfo) - LengthOf(Data.IdleExitInfo);
    }

    private void SetOpacity(float opacity) =>
        Unit.Animator.GetElementContainer(Data.AvatarMeshElement)?.Mesh.Values.Set(Opacity, opacity);
}
