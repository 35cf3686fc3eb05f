/*
 * Starts a climb in one coroutine: it looks for a wall ahead, switches the animator to climbing
 * and glides the body onto the wall. The outcome decides the attributes, since Climbing is applied
 * only on completion, while BeginClimbing is removed on completion and on interruption alike.
 */
using System.Collections;
using Skyline.Configuration;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Input;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Skills.Traversal.Climbing;

/// <summary>Lays the unit onto the wall ahead, looking up, and hands it to the climbing state.</summary>
public sealed class BeginClimbSkill(IUnit unit, BeginClimbSkillModel data, IConfigProviderService configProviderService)
    : AbstractClimbSkill<BeginClimbSkillModel>(unit, data, configProviderService)
{
    private const float ClimbSpeed = 0.11f;

    protected override void OnUse(ButtonState buttonState) => StartSkillSequence();

    protected override IEnumerator SkillSequence()
    {
        if (!Unit.Detector.HasWallForward(out var wall))
        {
            Interrupt();
            yield break;
        }

        Unit.Animator.IsClimbing = true;
        Unit.Animator.ClimbSpeed = ClimbSpeed;
        // The body stops 0.2 off the wall along its normal; its forward axis points up and its up
        // axis points away from the wall.
        yield return MoveBody(wall.Point + wall.Normal * Clearance, Maths.LookRotation(Maths.Up, wall.Normal), Data.TransitionDuration);
        SkillComplete();
    }

    protected override void OnSkillComplete()
    {
        // Climbing goes on before BeginClimbing comes off, so the unit is never without both in
        // between.
        Unit.State.Attributes.TryApply(UnitAttributesUtility.Climbing);
        Unit.State.Attributes.TryRemove(UnitAttributesUtility.BeginClimbing);
    }

    protected override void OnInterrupt()
    {
        Unit.State.Attributes.TryRemove(UnitAttributesUtility.BeginClimbing);
        Unit.Animator.IsClimbing = false;
    }
}
