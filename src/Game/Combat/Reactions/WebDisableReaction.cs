using System.Collections;
using Skyline.Engine.Sequences;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Stats;
using Skyline.Utilities.Sequences;

namespace Skyline.Combat.Reactions;

/// <summary>The unit is wrapped in web, the shorter the more it resists.</summary>
public sealed class WebDisableReaction(IUnit unit) : UnitReaction<WebDisableReactionData>(unit)
{
    private const string Opacity = "_Opacity";

    private bool _canStopReaction;

    /// <summary>Lets the cocoon fall off early, unless it does already.</summary>
    public void TryStopWebDisableReaction()
    {
        if (_canStopReaction)
        {
            CoroutineContainer.Start(FallOff());
        }
    }

    protected override void PreStart() => Unit.CombatManager.ReactionManager.InterruptAll();

    protected override void Start() => CoroutineContainer.Start(Disable());

    protected override void OnComplete()
    {
        _canStopReaction = false;
        Unit.State.Attributes.TryRemove(UnitAttributesUtility.Stunned);
        Unit.Animator.HandleAction("WebDisableComplete");
        Unit.Animator.SetElementState(Data.AvatarMeshElement, false);
    }

    /// <summary>The web is off in this way too, which listeners hear of before they hear of the failure.</summary>
    protected override void OnInterrupt()
    {
        SetOpacity(0f);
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
        if (Data.StunnInfo.ParameterName.Length > 0)
        {
            yield return Wait.Seconds(Unit.Animator.SetTrigger(Data.StunnInfo));
        }

        var idle = IdleDuration();
        if (idle > 0f)
        {
            Unit.Animator.SetTrigger(Data.IdleInfo);
            yield return Wait.Seconds(idle);
        }

        yield return FallOff();
    }

    private IEnumerator FallOff()
    {
        _canStopReaction = false;
        var fade = Unit.Animator.SetTrigger(Data.IdleExitInfo);
        if (fade > 0f)
        {
            yield return CoroutineExtention.StartLerp(fade, progress => SetOpacity(1f - progress));
        }

        SetOpacity(0f);
        Complete();
    }

    private float IdleDuration()
    {
        var recovery = (1f - Unit.Stats.GetStat(StatsUtility.WEB_DISABLE_RESISTANCE_FACTOR)) * Data.DisableDuration;
        return recovery - Unit.Animator.GetDuration(Data.StunnInfo) - Unit.Animator.GetDuration(Data.IdleExitInfo);
    }

    private void SetOpacity(float opacity) =>
        Unit.Animator.GetElementContainer(Data.AvatarMeshElement)?.Mesh.Values.Set(Opacity, opacity);
}
