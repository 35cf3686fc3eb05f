/*
 * Wraps an animated figure that grows in, strikes once and shrinks away, all in unslowed time.
 * Spawn starts the growth; the longer Destroy starts the strike, which ends in the plain Destroy.
 * Calling the plain one directly removes the figure without a hit.
 */
using System.Collections;
using System.Numerics;
using Skyline.Engine.Coroutines;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Effects;
using Skyline.Utilities.Coroutines;

namespace Skyline.Skills.Combat.Finishers.Shadows;

/// <summary>A figure that a <see cref="ShadowStrikeSkill"/> leaves behind an enemy. Once released it outlives the skill.</summary>
internal sealed class Spirit(UnitAnimator animator)
{
    private readonly CoroutineContainer _routine = new();
    /// <summary>
    /// Taken before any resizing, so that shares always refer to the full size.
    /// </summary>
    private readonly Vector3 _baseScale = animator.Object.LocalScale;

    public UnitAnimator Animator => animator;

    public void Spawn(EffectPreset? effect, float duration)
    {
        animator.CreateAndPlayEffect(effect);
        _routine.Start(CoroutineExtention.StartUnslowedLerp(duration, Resize));
    }

    /// <summary>Hits after the delay, then shrinks away.</summary>
    public void Destroy(EffectPreset? effect, float duration, float delay, Action hitAction)
    {
        // If the figure is already gone, the hit action is not called either.
        if (animator.IsAlive)
        {
            // The release may come while the figure is still growing.
            Resize(1f);
            animator.CreateAndPlayEffect(effect);
            _routine.Start(Strike(duration, delay, hitAction));
        }
    }

    public void Destroy()
    {
        _routine.Stop();
        animator.Object.Destroy();
    }

    private IEnumerator Strike(float duration, float delay, Action hitAction)
    {
        yield return Wait.UnslowedSeconds(delay);
        hitAction();
        yield return CoroutineExtention.StartUnslowedLerp(duration, progress => Resize(1f - progress));
        Destroy();
    }

    /// <summary>
    /// Sets the size from the base and doesn't multiply the current one, so repeated calls don't
    /// add up.
    /// </summary>
    private void Resize(float share) => animator.SkinTransform?.LocalScale = _baseScale * share;
}
