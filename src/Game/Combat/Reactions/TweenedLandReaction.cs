/*
 * Eases the unit down to the floor over the length of the fall animation, with gravity and root
 * motion off so that they don't compete with the movement. Land then sets the exact height and
 * completes.
 */
using System.Collections;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Diagnostics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Coroutines;
using Skyline.Units;

namespace Skyline.Combat.Reactions;

/// <summary>The unit comes down to the floor while an animation plays.</summary>
public sealed class TweenedLandReaction(IUnit unit) : LandReaction<TweenedLandReactionData>(unit)
{
    protected override void Start()
    {
        Unit.Body.Gravity = false;
        Unit.Movement.DisableRootMotion = true;
        BeginFlyingDown();
        CoroutineContainer.Start(Land(Unit.Animator.SetTrigger(Data.FallAnimation)));
    }

    protected override void OnComplete()
    {
        // Both endings need the same cleanup; the dust effect is for a finished landing only.
        OnInterrupt();
        Unit.Animator.ShowDustEffectLand();
    }

    protected override void OnInterrupt()
    {
        Unit.Body.Gravity = true;
        Unit.Movement.DisableRootMotion = false;
        EndFlyingDown();
    }

    private IEnumerator Land(float duration)
    {
        // A duration of 0 skips this wait and the easing below, so the unit is put straight on the
        // floor.
        if (duration > 0f)
        {
            yield return Wait.Step;
        }

        Unit.Body.MoveBodyToAnimator();
        var floor = FindFloor(Runtime.Current.Physics.Layers.MaskOf(WorldLayers.Environment, WorldLayers.Stage));
        if (floor is null)
        {
            Log.Error("Skill: Floor not found");
        }

        // A missing floor is logged but does not stop the landing, which then uses height 0.
        var height = floor ?? 0f;
        if (duration > 0f)
        {
            yield return EaseDown(height, duration);
        }

        // Sets the exact floor height, which is the only vertical move when the easing was
        // skipped.
        Unit.Body.ForceMoveTo(Unit.Body.Position.WithY(height));
        Unit.Body.MoveBodyToAnimator();
        Complete();
    }
}
