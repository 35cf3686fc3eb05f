/*
 * Runs a watcher coroutine that checks once a frame whether the unit has been quiet long enough,
 * then starts a second coroutine that plays one special idle and goes back to the normal one. Keep
 * has to store a style before Start, because the watcher ends as soon as the current style is
 * missing or has no special idle, and only Start begins it again. Both coroutines and the calls
 * that cut them short share _lastActionTime and _specialIdle.
 */
using System.Collections;
using Skyline.Engine.Core;
using Skyline.Engine.Coroutines;

namespace Skyline.Presentation.Animation;

/// <summary>Tracks a unit's peace and battle stance, and plays special idles while it does nothing.</summary>
internal sealed class SpecialIdles(AbstractUnitAnimator animator)
{
    private UnitAnimationsStyle? _relaxStyle;
    private UnitAnimationsStyle? _battleStyle;
    private Coroutine? _watcher;
    /// <summary>
    /// Stays set after StopIfBusy until Interrupt clears it, and the watcher starts nothing while
    /// it is set.
    /// </summary>
    private Coroutine? _specialIdle;
    private double _lastActionTime;

    public UnitAnimationsStyle? CurrentStyle =>
        _relaxStyle is not null && animator.Unit is { State.InBattle.Value: false } ? _relaxStyle : _battleStyle;

    private static double Now => Runtime.Current.Clock.GameTime;

    private bool IsQuiet => Now >= _lastActionTime + animator.SwitchToSpecialIdleDelay;

    private bool CanStart => IsQuiet && animator.Unit is { } unit && animator.Preset.CanStartIdleAnimation.IsPassed(unit);

    public void Keep(UnitAnimationsStyle style)
    {
        switch (style.StyleType)
        {
            case UnitAnimationStyleType.Relax:
                _relaxStyle = style;
                break;
            case UnitAnimationStyleType.Battle:
                _battleStyle = style;
                break;
            default:
                throw new ArgumentOutOfRangeException(nameof(style), style.StyleType, "A style is for peace or for battle.");
        }
    }

    public void Start()
    {
        _watcher?.Stop();
        Interrupt();
        _watcher = animator.StartCoroutine(Watch());
    }

    /// <summary>The unit does something.</summary>
    public void Interrupt()
    {
        _lastActionTime = Now;
        if (_specialIdle is null)
        {
            return;
        }

        _specialIdle.Stop();
        _specialIdle = null;
        if (CurrentStyle is { } style)
        {
            // The stopped coroutine can no longer restore the normal idle, so its index is written
            // here.
            animator.SetAnimatorInt(UnitAnimatorUtility.IdleStyleIndexParameterHash, style.Idle);
        }
    }

    /// <summary>Ends a special idle that could not begin now; the next one has to wait for the unit's next action.</summary>
    public void StopIfBusy()
    {
        if (_specialIdle is not null && !CanStart)
        {
            _specialIdle.Stop();
        }
    }

    private IEnumerator Watch()
    {
        while (CurrentStyle is { HasSpecialIdle: true })
        {
            yield return null;
            if (_specialIdle is null && CanStart && CurrentStyle is { } style)
            {
                // Lies in the future, so that the delay counts from there: at time 100, with a
                // duration of 5 and a delay of 10, the unit is quiet again at 115.
                _lastActionTime = Now + animator.InSpecialIdleDuration;
                _specialIdle = animator.StartCoroutine(Play(style));
            }
        }
    }

    private IEnumerator Play(UnitAnimationsStyle style)
    {
        yield return Wait.Seconds(animator.SetTrigger(UnitAnimatorUtility.IdleStyleTrigger, style.SpecialIdle()));
        // During a skill the trigger is left out, or it could pull the unit out of the skill's
        // animation.
        if (animator.Unit?.CombatManager.ActiveSkills is not { HasRunningSkill: true })
        {
            animator.SetTrigger(UnitAnimatorUtility.IdleStyleTrigger, style.Idle);
        }

        _specialIdle = null;
    }
}
