using System.Numerics;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Characters.Models;
using Skyline.Content.Combat;
using Skyline.Content.Combat.Weapons;
using Skyline.Content.Enemies.Shared;
using Skyline.Engine.Animation;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Presentation.Input;
using Skyline.Skills.Combat;
using Skyline.Skills.Combat.Rushes;
using Skyline.Skills.Combat.Weapons;
using Skyline.Skills.Framework;
using Skyline.Units.Conditions;
using Skyline.Units.Presets;

namespace Skyline.Content.Enemies.Jock;

/// <summary>The heavy with a baton: slow to fall, and he hits hard.</summary>
public sealed class JockDefinition : EnemyDefinition
{
    public static readonly UnitId City = new("City_Baton_Jock");
    public static readonly UnitId Chinatown = new("Chinatown_Baton_Jock");

    public override IReadOnlyList<Appearance> Appearances { get; } =
    [
        new(City.ToString(), JockDesign.City),
        new(Chinatown.ToString(), JockDesign.Canal),
    ];

    public override int Health => 100;

    public override AnimationSet CreateAnimations(CommonAnimations common) =>
        WithStyle(
                WithStance(common, JockClips.Stance, PersonalityClips.HeavyWalk, PersonalityClips.HeavyRun),
                common, CommonAnimations.DisarmedIdle, MeleeClips.Guard, PersonalityClips.HeavyWalk, PersonalityClips.HeavyRun)
            .On(JockClips.Smash, common.Clips[JockClips.Overhead])
            .On(JockClips.Charge, common.Clips[JockClips.LowerHead], common.Clips[JockClips.Run], common.Clips[JockClips.Skid]);

    public override UnitPreset CreateUnit(Avatar avatar, Armory armory)
    {
        var baton = armory.Baton(avatar.Model);
        var isArmed = new WeaponCondition { WeaponPreset = baton };
        var isDisarmed = new WeaponCondition { IsEquipped = false };
        var fetch = new WeaponInteractionSkillModel { SkillFamily = SkillFamilies.Interaction, PickUpAnimation = Triggers.PickUp };
        var behaviour = EnemyBehaviours.Melee(
            EnemyTactics.Heavy(),
            cooldown: 2f,
            AttackSeries.Of(CreateSmash("Smash"), EnemyAttacks.MeleeRange, isArmed),
            AttackSeries.Of(CreateCharge(), new Vector2(2.5f, 8f), isArmed),
            AttackSeries.Of(fetch, AttackSeries.AnyRange, isDisarmed),
            EnemyAttacks.KickWhenDisarmed());
        var skills = new SkillsList().WithRetaliation(CreateSmash("Payback"), afterHits: 2, cooldown: 7f);
        return Preset(avatar, Physique.Heavy, behaviour, baton, skills, CommonAnimations.DisarmedIdle);
    }

    private static AttackSkillModel CreateSmash(string key) =>
        EnemyAttacks.Melee(key, HitPriority.Heavy, ComboHits.Final(JockClips.Smash, 22f));

    private static RageRunSkillModel CreateCharge() => new()
    {
        Key = "Charge",
        BreakPriority = HitPriority.Heavy,
        LongAttack = EnemyAttacks.Trample(JockClips.Charge[1], 18f, radius: 0.95f),
        RunningDistance = 11f,
        RunningDuration = 1f,
        BeginAnimation = JockClips.Charge[0],
        RunAnimation = JockClips.Charge[1],
        TurnAnimation = JockClips.Charge[2],
    };
}
