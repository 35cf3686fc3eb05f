/*
 * Carries a climber onto an adjoining surface while a WallGrip pins and frees his hands on
 * animation events. OnUse builds the grip from the model's current events and subscribes before
 * the sequence starts. Completion only unsubscribes, leaving gravity off and IK on for the climb
 * that follows; interruption also lets go of the wall.
 */
using System.Collections;
using System.Numerics;
using Skyline.Configuration;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Input;
using Skyline.Units;

namespace Skyline.Skills.Traversal.Climbing;

/// <summary>Takes a climber round an edge by his hands; he climbs on afterwards.</summary>
public sealed class ClimbOnSurfaceSkill(IUnit unit, ClimbOnSurfaceSkillModel data, IConfigProviderService configProviderService)
    : AbstractClimbSkill<ClimbOnSurfaceSkillModel>(unit, data, configProviderService)
{
    private const string ForceClimbingTrigger = "ForceClimbing";

    private WallGrip? _grip;

    protected override void OnUse(ButtonState buttonState)
    {
        // Feet are left out of pinning, though FreeEvents is passed whole and may still release
        // them.
        var hands = Data.AttachEvents.Where(static entry => entry.Key is Limb.LeftHand or Limb.RightHand);
        _grip = new WallGrip(Unit, hands, Data.FreeEvents, Data.IkPower, Data.AttachDuration, Data.FreeDuration);
        UnitBody.Gravity = false;
        Unit.Animator.IK?.Enable = true;
        RegisterAnimatorEvents();
        StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        var surface = Data.FloorHit;
        yield return null;

        Unit.Animator.IsClimbing = true;
        // Caps the speed: 1.5 plays as 1, and 0.6 stays 0.6.
        Unit.Animator.ClimbSpeed = MathF.Min(Data.AnimationSpeed, 1f);
        Unit.Animator.ToggleTrigger(ForceClimbingTrigger);
        // Tilts the heading by the same turn that takes the body's up axis to the new normal, so
        // the climber keeps going the same way round the edge. With up at -Z, forward at +Y and a
        // new normal of +Y, forward becomes +Z.
        var forward = Vector3.Transform(UnitBody.Forward, Maths.FromToRotation(UnitBody.Transform!.Up, surface.Normal));
        yield return MoveBody(surface.Point + forward * Clearance, Maths.LookRotation(forward, surface.Normal), Data.TransitionDuration);
        SkillComplete();
    }

    protected override void AnimatorEventsListener(string eventName) => _grip?.HandleAnimatorEvent(eventName);

    protected override void OnSkillComplete() => UnregisterAnimatorEvents();

    protected override void OnInterrupt()
    {
        UnregisterAnimatorEvents();
        LetGo();
    }
}
