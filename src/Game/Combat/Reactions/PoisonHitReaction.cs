/*
 * Runs a timed lerp that tints the selected skin and completes the run at its end. The tint's
 * weight rises and falls linearly: 0.5 at progress 0.25, 1 at 0.5 and 0 at 1.
 */
using Skyline.Engine.Core.Numerics;
using Skyline.Units;
using Skyline.Utilities.Coroutines;

namespace Skyline.Combat.Reactions;

/// <summary>The unit pulses in a colour.</summary>
public sealed class PoisonHitReaction(IUnit unit) : UnitReaction<PoisonHitReactionData>(unit)
{
    private const string MainColor = "_MainColor";

    protected override void Start() => CoroutineContainer.Start(CoroutineExtention.StartLerp(Data.Duration, SetColor, Complete));

    /// <summary>
    /// The base calls this at the beginning of a run and on both endings, so one reset to white
    /// covers them.
    /// </summary>
    protected override void StopRoutine()
    {
        base.StopRoutine();
        Unit.Animator.SelectedSkin?.Values.Set(MainColor, Color.White);
    }

    /// <summary>The colour is strongest halfway.</summary>
    private void SetColor(float progress) =>
        Unit.Animator.SelectedSkin?.Values.Set(MainColor, Color.Lerp(Color.White, Data.Color, 1f - Math.Abs(2f * progress - 1f)));
}
