using System.Collections;
using Skyline.Configuration;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Skills.Traversal.Dashing;

/// <summary>A dash that the unit's own movement carries; while the stick rests it goes straight ahead.</summary>
public sealed class MovementDashSkill(IUnit unit, MovementDashSkillModel data, IConfigProviderService configProviderService)
    : AbstractActiveSkill<MovementDashSkillModel>(unit, data, configProviderService)
{
    /// <summary>Only the run on the ground carries a dash: anywhere else the unit would hang in the air for it.</summary>
    private bool IsOnFoot => Unit.CanMove && Unit.State is { IsOnGround: true, IsWallRunning: false, PrepareForWallRunning: false };

    protected override void OnUse(ButtonState buttonState) => StartSkillSequence();

    protected override IEnumerator SkillSequence()
    {
        Unit.CombatManager.PassiveSkills.Add(Data.PassiveSkill);
        Unit.State.Attributes.TryApply(UnitAttributesUtility.BlockRunAnimation);
        var clock = Runtime.Current.Clock;
        for (var left = Unit.Animator.SetTrigger(Data.DashAnimation); left > 0f && IsOnFoot; left -= clock.FrameTime)
        {
            if (Unit.State.MoveDirection.IsZero())
            {
                UnitBody.Move(UnitBody.Forward * (Unit.Movement.RunSpeed * clock.FrameTime));
            }

            yield return null;
        }

        SkillComplete();
    }

    protected override void FinalizeSkill()
    {
        Unit.State.Attributes.TryRemove(UnitAttributesUtility.BlockRunAnimation);

        // Root motion drives the run: starting from 0, the unit would stop dead for a frame.
        Unit.Animator.MovementSpeed = Maths.InverseLerp(0f, Unit.Movement.MaxSpeed, Unit.Movement.CachedGroundedSpeed);
    }
}
