/*
 * Plays a jump animation while tweens carry the body to a fixed position, one for each axis that
 * is 0 in EnabledAxis. Enter turns root motion off, so that the clip doesn't work against the
 * tweens. Play starts them, waits for the clip's length, moves the body to the position and allows
 * root motion again. Exit kills the tweens and removes the listener, which matters when the jump
 * is cut short.
 */
using System.Collections;
using Skyline.Engine.Animation.Tweens;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Scenes;
using Skyline.Units;

namespace Skyline.Skills.Framework.States;

/// <summary>Plays a jump and moves the unit to a fixed position, axis by axis.</summary>
public sealed class JumpAnimation(IUnit unit) : BaseSkillState(unit), IPayloadState<JumpAnimationSettings>
{
    /// <summary>
    /// Kept so that Exit can stop tweens that would otherwise go on moving the body after the state
    /// has ended.
    /// </summary>
    private readonly List<TweenSequence> _motions = [];
    private JumpAnimationSettings _settings = null!;

    /// <inheritdoc cref="PlayAnimation.HandleTrigger"/>
    public event Action<string>? HandleTrigger;

    public void Enter(JumpAnimationSettings settings)
    {
        Unit.Animator.RegisterAnimatorEvent(AnimatorEventsListener);
        _settings = settings;
        Unit.Movement.DisableRootMotion = true;
    }

    public override void Exit()
    {
        // Play does this too, but only if it runs to its end.
        Unit.Movement.DisableRootMotion = false;
        Unit.Animator.UnregisterAnimatorEvent(AnimatorEventsListener);
        foreach (var motion in _motions)
        {
            motion.Kill();
        }
    }

    public override IEnumerator Play()
    {
        var duration = Unit.Animator.SetTrigger(_settings.Trigger);
        // Without a transform there is nothing to tween, but the wait and the final move still
        // take place.
        if (Unit.Body.Transform is { } body)
        {
            StartMotions(body, duration);
        }

        yield return Wait.Seconds(duration);
        // Asks for the whole position, so it also covers axes without a tween and curves that
        // don't end at 1.
        Unit.Body.MoveTo(_settings.Position);
        Unit.Body.MoveBodyToAnimator();
        Unit.Movement.DisableRootMotion = false;
    }

    private void StartMotions(SceneObject body, float duration)
    {
        var (target, axes, vault) = (_settings.Position, _settings.EnabledAxis, new Vault(Unit));
        // An EnabledAxis of (0, 1, 0) starts tweens for X and Z and none for Y. Each setter for
        // these two replaces just its own coordinate, so they can run side by side.
        if (axes.X == 0)
        {
            Start(Tween.To(
                () => body.Position.X, x => body.Position = body.Position with { X = x }, target.X, duration, _settings.DistanceCurve));
        }

        if (axes.Z == 0)
        {
            Start(Tween.To(() => body.Position.Z, z => body.Position = body.Position with { Z = z }, target.Z, duration));
        }

        // The last one, as it depends on where the others have taken him.
        if (axes.Y == 0)
        {
            Start(Tween.To(
                () => body.Position.Y, y => body.Position = vault.Lift(body.Position.WithY(y), target),
                target.Y, duration, _settings.HeightCurve));
        }
    }

    private void Start(Tween tween) => _motions.Add(new TweenSequence { Owner = Unit.Body.Transform }.Append(tween).Play());

    private void AnimatorEventsListener(string eventName) => HandleTrigger?.Invoke(eventName);
}
