/*
 * Runs two coroutines side by side: one in the base container triggers the animation and times the
 * reaction, the other moves the transform along the height curve. Start turns gravity off and
 * applies the airborne attributes, and OnComplete undoes both whichever way the run ends.
 */
using System.Collections;
using Skyline.Engine.Coroutines;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Utilities.Coroutines;

namespace Skyline.Combat.Reactions;

/// <summary>The unit is lifted along a curve.</summary>
public sealed class LaunchUpReaction(IUnit unit) : UnitReaction<LaunchUpReactionData>(unit)
{
    private static readonly UnitAttribute[] LaunchingUpAttributes =
        [UnitAttributesUtility.InAir, UnitAttributesUtility.FlyingUp, UnitAttributesUtility.LaunchingUp];

    /// <summary>
    /// The base StopRoutine does not reach this container, so OnComplete must stop it, or the lift
    /// would go on after an interruption.
    /// </summary>
    private readonly CoroutineContainer _launchUpRoutine = new();

    protected override void Start()
    {
        UnitUtils.LetGoOfWall(Unit);
        UnitUtils.UseSkillLayer(Unit.Body);
        Unit.State.Attributes.TryApply(LaunchingUpAttributes);
        Unit.Body.Gravity = false;
        CoroutineContainer.Start(LaunchUp());
    }

    protected override void OnComplete()
    {
        _launchUpRoutine.Stop();
        Unit.State.Attributes.TryRemove(LaunchingUpAttributes);
        // While the unit has this attribute, it keeps the skill layer after the launch.
        if (!UnitUtils.HasAttribute(Unit, UnitAttributesUtility.RestoreUnitLayerOnGroundHit))
        {
            UnitUtils.RestoreLayer(Unit);
        }

        UnitUtils.MadeNonInvulnerable(Unit);
        Unit.Body.Gravity = true;
    }

    protected override void OnInterrupt()
    {
        Unit.Body.MoveBodyToAnimator();
        OnComplete();
    }

    private IEnumerator LaunchUp()
    {
        yield return Wait.EndOfFrame;
        Unit.Movement.StopMove();
        var duration = Unit.Animator.SetTrigger(Data.HitInfo);
        if (Unit.Body.Transform is { } body)
        {
            _launchUpRoutine.Start(
                CoroutineUtility.MoveYAxis(body, duration, Data.HeightCurveData.ValueScaler, Data.HeightCurveData.Curve));
        }

        // The animation's length ends the run, even when there was no transform to move.
        yield return Wait.Seconds(duration);
        Complete();
    }
}
