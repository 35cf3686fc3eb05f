/*
 * Moves a climber from the wall onto the roof, using the edge and floor hit that are stored in the
 * model before each use. OnUse turns gravity off and frees the limbs, then the sequence pins both
 * hands to the edge, starts the animation and slides the body up. Completion and interruption both
 * end in LetGo, which restores gravity and switches IK off.
 */
using System.Collections;
using System.Numerics;
using Skyline.Configuration;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Coroutines;
using Skyline.Presentation.Input;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Skills.Traversal.Climbing;

/// <summary>Pulls a climber over the top of the wall, hands on the edge, and ends the climb.</summary>
public sealed class ClimbOnRoofSkill(IUnit unit, ClimbOnRoofSkillModel data, IConfigProviderService configProviderService)
    : AbstractClimbSkill<ClimbOnRoofSkillModel>(unit, data, configProviderService)
{
    private static readonly UnitAttribute[] AttributesToRemoveOnSkillComplete =
        [UnitAttributesUtility.Climbing, UnitAttributesUtility.FacingToWall];

    protected override void OnUse(ButtonState buttonState)
    {
        UnitBody.Gravity = false;
        Unit.Animator.IK?.FreeAllPositions();
        StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        var edge = Data.EdgePosition;
        // Points from the edge to the floor hit, so the two points must not coincide.
        var inward = (Data.FloorHit.Point - edge).Normalized();
        var rotation = Maths.LookRotation(inward, Data.FloorHit.Normal);
        yield return Wait.EndOfFrame;

        var (hold, side) = (edge + inward * Data.HandsForwardOffset, Vector3.Transform(Maths.Right, rotation) * Data.HandsSideOffset);
        PlantHand(Limb.LeftHand, hold - side);
        PlantHand(Limb.RightHand, hold + side);
        var duration = Unit.Animator.SetTrigger(Data.ClimbTrigger);
        UnitBody.SetColliderSize(Data.CharacterControllerConfig);
        // BodyOffset is turned into the roof's frame and subtracted, so that body plus offset
        // lands on the edge. Without rotation, an edge at z = 5 and an offset of z = -0.3 put the
        // body at z = 5.3.
        yield return MoveBody(edge - Vector3.Transform(Data.BodyOffset, rotation), rotation, Data.TransitionDuration);

        // Waits out the rest of the animation: 1.2 seconds with a transition of 0.4 leave 0.8.
        yield return Wait.Seconds(duration - Data.TransitionDuration);
        SkillComplete();
    }

    protected override void OnSkillComplete()
    {
        Unit.State.Attributes.TryRemove(AttributesToRemoveOnSkillComplete);
        LetGo();
    }

    protected override void OnInterrupt() => LetGo();

    /// <summary>
    /// Does nothing for an animator without IK; the pull then runs on animation and body movement
    /// alone.
    /// </summary>
    private void PlantHand(Limb hand, Vector3 position)
    {
        if (Unit.Animator.IK is { } ik)
        {
            ik.Enable = true;
            ik.GetPosition(hand).SetPosition(position);
            ik.GetPosition(hand).SetWeight(1f, Data.TransitionDuration);
        }
    }
}
