using System.Numerics;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Characters.Models;
using Skyline.Content.Combat;
using Skyline.Content.Combat.Weapons;
using Skyline.Content.Effects;
using Skyline.Content.Enemies.Shared;
using Skyline.Engine.Animation;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Skills.Combat.Melee;
using Skyline.Skills.Combat.Rushes;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.Passive;
using Skyline.Units.Attributes;
using Skyline.Units.Presets;

namespace Skyline.Content.Enemies.Crusher;

/// <summary>The brute, who leaps and is never felled.</summary>
public sealed class CrusherDefinition : EnemyDefinition
{
    public static readonly UnitId Id = new("Crusher");

    private const float BlastRadius = 2.6f;

    public override IReadOnlyList<Appearance> Appearances { get; } =
    [
        new(Id.ToString(), static () => new CrusherDesign()),
    ];

    public override int Health => 160;

    public override AnimationSet CreateAnimations(CommonAnimations common) =>
        WithStance(common, CrusherClips.Stance, PersonalityClips.HeavyWalk, PersonalityClips.HeavyRun)
            .On(CrusherClips.Leap, common.Clips[CrusherClips.Squat], common.Clips[CrusherClips.Flight], common.Clips[CrusherClips.Landing])
            .On(CrusherClips.Strike, common.Clips[CrusherClips.Swipe], common.Clips[CrusherClips.Pound]);

    public override UnitPreset CreateUnit(Avatar avatar, Armory armory) => Preset(
        avatar,
        Physique.Heavy with { RunSpeed = 3.2f, Radius = 0.55f },
        EnemyBehaviours.Melee(
            EnemyTactics.Brute(),
            cooldown: 2.5f,
            AttackSeries.Of(CreateLeap(), AttackSeries.Within(11f)),
            AttackSeries.Of(
                EnemyAttacks.Melee("Swipe", HitPriority.Heavy, ComboHits.Final(CrusherClips.Strike[0], 22f)), EnemyAttacks.MeleeRange)),
        skills: new SkillsList { PassiveSkills = [new AddAttributesModel { Attributes = [UnitAttributesUtility.IgnoreKnockDown] }] }
            .WithRetaliation(CreatePound(), afterHits: 3, cooldown: 3f));

    private static MagicJumpSkillModel CreateLeap() => new()
    {
        Key = "Leap",
        BreakPriority = HitPriority.Unstoppable,
        JumpBeginAnimation = CrusherClips.Leap[0],
        FlyAnimation = CrusherClips.Leap[1],
        LandAnimation = CrusherClips.Leap[2],
        MaxHeight = 4f,
        FlyAnimationDurationMultiplier = 1f,
        JumpAnimationFactor = 0.25f,
        InAirAnimationFactor = 0.2f,
        LandAnimationFactor = 0.55f,
        ShowAimDelay = 0.05f,
        AimScale = new Vector3(BlastRadius, 1f, BlastRadius),
        AimColor = GroundMarker.Danger,
        LandAttack = EnemyAttacks.Blast(CrusherClips.Leap[2], 26f, BlastRadius - GroundMarker.BodyMargin),
        LandEffect = EffectTags.Shockwave,
    };

    private static SplashSkillModel CreatePound() => new()
    {
        Key = "Pound",
        BreakPriority = HitPriority.Unstoppable,
        SplashAttack = EnemyAttacks.Blast(CrusherClips.Strike[1], 20f, BlastRadius),
        SplashEffectUnderFeet = EffectTags.Shockwave,
    };
}
