using Skyline.Combat.Reactions;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Combat;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Skills.Combat;
using Skyline.Skills.Framework.Passive;
using Skyline.Units.Attributes;

namespace Skyline.TestSupport;

/// <summary>An example of every reaction that a hit can cause.</summary>
internal static class AllReactions
{
    public static UnitReactionData[] Make() =>
    [
        new HitReactionData(),
        new HitReactionData { DisableControlDistance = false, BlockDeath = true },
        new HitAndStandUpReactionData { HitIndex = CommonAnimations.KnockdownHit },
        new PoisonHitReactionData { Duration = 0.5f, Color = new Color(0.4f, 1f, 0.3f) },
        new StunnReactionData { RecoveryDuration = 1f, StunnAnimation = new AnimatorTriggerInfo("Stun") },
        new KnockdownReactionData(),
        new LaunchUpReactionData
        {
            HitInfo = new AnimatorTriggerInfo("KnockDown_Up", 1),
            HeightCurveData = new AnimatedCurveData { Curve = Curve.Smooth((0f, 0f), (0.5f, 1f), (1f, 0.9f)), ValueScaler = 2f },
        },
        new FallDownReactionData(),
        new GravityLandReactionData(),
        new GroundHitReactionData(),
        new StandUpReactionData { StandUpDelay = 0.2f },
        new TweenedLandReactionData { FallAnimation = new AnimatorTriggerInfo("Land") },
        new TweenFallDownReactionData { FallAnimation = new AnimatorTriggerInfo("KnockDown_Down"), FallDuration = 0.4f },
        new SetGravityReactionData { Gravity = true },
        new WebDisableReactionData
        {
            DisableDuration = 2.5f, AvatarMeshElement = AvatarMeshElement.Web, StunnInfo = new AnimatorTriggerInfo("Bound", 0),
            IdleInfo = new AnimatorTriggerInfo("Bound", 1), IdleExitInfo = new AnimatorTriggerInfo("Bound", 2),
        },
        new CheckDeathReactionData(),
        new DropWeaponReactionData { DropAll = true },
        new ChangeAttributeReactionData { AddAttributes = [UnitAttributesUtility.Boss], RemoveAttributes = [UnitAttributesUtility.Boss] },
        new PassiveSkillReactionData { Skill = new AddAttributesModel() },
        new WaitForSecondsReactionData { Duration = 0.5f },
        new ActiveSkillReactionData
        {
            Skill = new AttackSkillModel
            {
                Key = "Provoked", SkillFamily = SkillFamilies.Attack, Combo = new ComboModel { Attacks = [ComboHits.Light(0, 0f, 0)] },
            },
        },
    ];

    /// <summary>Adds the follow-up reactions needed after one that leaves its victim airborne or lying.</summary>
    public static UnitReactionData[] InFull(UnitReactionData reaction) => reaction switch
    {
        LaunchUpReactionData => [reaction, new FallDownReactionData()],
        TweenFallDownReactionData => [reaction, new GroundHitReactionData { KnockDownAnimation = new("KnockDown_End", 1) }],
        _ => [reaction],
    };
}
