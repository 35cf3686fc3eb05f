using Skyline.Combat.Reactions;
using Skyline.Content.Controls;
using Skyline.Content.Heroes;
using Skyline.Engine.Numerics;
using Skyline.Presentation.Animation;
using Skyline.Skills.Combat;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.Passive;
using Skyline.Units.Attributes;

namespace Skyline.Tests.Combat;

/// <summary>An example of every reaction that a blow can cause.</summary>
internal static class AllReactions
{
    public static UnitReactionData[] Make() =>
    [
        new HitReactionData(),
        new HitReactionData { DisableControlDistance = false, BlockDeath = true },
        new HitAndStandUpReactionData(),
        new PoisonHitReactionData { Duration = 0.5f, Color = new Color(0.4f, 1f, 0.3f) },
        new StunnReactionData { RecoveryDuration = 1f, StunnAnimation = new AnimatorTriggerInfo("Stun") },
        new KnockdownReactionData(),
        new LaunchUpReactionData { HitInfo = new AnimatorTriggerInfo("KnockDown_Up") },
        new FallDownReactionData(),
        new GravityLandReactionData(),
        new GroundHitReactionData(),
        new StandUpReactionData { StandUpDelay = 0.2f },
        new TweenedLandReactionData { FallAnimation = new AnimatorTriggerInfo("KnockDown_Down") },
        new TweenFallDownReactionData { FallAnimation = new AnimatorTriggerInfo("KnockDown_Down"), FallDuration = 0.4f },
        new SetGravityReactionData { Gravity = true },
        new WebDisableReactionData { DisableDuration = 2f, StunnInfo = new AnimatorTriggerInfo("Stun") },
        new CheckDeathReactionData(),
        new DropWeaponReactionData { DropAll = true },
        new ChangeAttributeReactionData { AddAttributes = [UnitAttributesUtility.Boss], RemoveAttributes = [UnitAttributesUtility.Boss] },
        new PassiveSkillReactionData { Skill = new AddAttributesModel() },
        new WaitForSecondsReactionData { Duration = 0.5f },
        new ActiveSkillReactionData
        {
            Skill = new AttackSkillModel
            {
                Key = "Provoked", SkillFamily = SkillFamilies.Attack, Combo = new ComboModel { Attacks = [Blows.Light(0, 0f, 0)] },
            },
        },
    ];
}
