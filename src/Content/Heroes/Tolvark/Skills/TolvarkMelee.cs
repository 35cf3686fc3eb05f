using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Content.Combat;
using Skyline.Content.Heroes.Shared;
using Skyline.Content.Heroes.Shared.Threads;
using Skyline.Content.Heroes.Tolvark.Clips;
using Skyline.Content.Heroes.Tolvark.Effects;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Skills.Combat;
using Skyline.Skills.Combat.Finishers;
using Skyline.Skills.Combat.Melee;
using Skyline.Skills.Combat.Rushes;
using Skyline.Skills.Combat.Weapons;
using Skyline.Skills.Graph;
using Skyline.Units.Attributes;

namespace Skyline.Content.Heroes.Tolvark.Skills;

/// <summary>What Tolvark does at close range, with the jets in his gauntlets.</summary>
public sealed class TolvarkMelee
{
    private const string Key = "Tolvark";

    private static readonly Curve SpeedingUp = Curve.Smooth((0f, 0f), (0.3f, 0.15f), (1f, 1f));

    /// <summary>Slow and hard, in threes.</summary>
    public ComboAttackSkillModel Combo { get; } = Combos.Create(
        Key,
        reach: 12f,
        Boost(TolvarkAnimations.Rush[0], ComboHits.Light(TolvarkAnimations.Rush[0], 10f, 1)),
        HitPriority.Light,
        [Piston(0, 10f, hit: 0), Piston(1, 11f, hit: 1), ComboHits.Final(TolvarkAnimations.Punch[2], 17f).With(TolvarkSounds.PistonHit)],
        [Piston(1, 10f, hit: 1), Piston(0, 11f, hit: 2), ComboHits.Final(TolvarkAnimations.Punch[2], 17f).With(TolvarkSounds.PistonHit)]);

    public PowerStrikeSkillModel Uppercut { get; } = new()
    {
        Key = Key,
        SkillFamily = SkillFamilies.Attack,
        UseButtonTrigger = ButtonState.Hold,
        BreakPriority = HitPriority.Heavy,
        SearchConfig = TargetSearches.FromTheGround(9f),
        MinDashDistance = 2.4f,
        DashConfig = Boost(TolvarkAnimations.Rush[1], new DamageObject()),
        Combo = new ComboModel { Attacks = [ComboHits.Final(TolvarkAnimations.Punch[3], 28f).With(TolvarkSounds.PistonHit)] },
    };

    public JumpAndAttackSkillModel Dive { get; } = new()
    {
        Key = Key,
        SkillFamily = SkillFamilies.Attack,
        UseButtonTrigger = ButtonState.Hold,
        BreakPriority = HitPriority.Heavy,
        SearchConfig = TargetSearches.Within(28f, AttributeConditions.Has(UnitAttributesUtility.FloatInAir), TargetSearches.IsOnFeet),
        PrepareMoveAnimation = TolvarkAnimations.Dive[0],
        MoveAnimation = TolvarkAnimations.Dive[1],
        JumpDuration = 0.36f,
        JumpHorizontalCurve = SpeedingUp,
        AttackAnimationDurationScale = 0.8f,
        Combo = new ComboModel
        {
            UseSingleAnimation = true,
            SingleAnimation = TolvarkAnimations.Dive[2],
            Attacks = [ComboHits.Final(TolvarkAnimations.Dive[2], 42f).With(TolvarkSounds.PistonHit)],
        },
    };

    public SplashSkillModel Wave { get; } = new()
    {
        Key = Key,
        SkillFamily = SkillFamilies.Special,
        UseButtonTrigger = ButtonState.Tap | ButtonState.Hold,
        BreakPriority = HitPriority.Heavy,
        ChargeCooldown = 6f,
        SearchConfig = TargetSearches.NobodyOnTheGround(),
        SplashAttack = ComboHits.Final(TolvarkAnimations.Vent, 14f).Around(4.2f),
        SplashEffectUnderFeet = TolvarkEffects.Wave,
    };

    public EquipAndShootSkillModel Torch { get; } = new()
    {
        Key = Key,
        SkillFamily = SkillFamilies.Special,
        UseButtonTrigger = ButtonState.Hold,
        BreakPriority = HitPriority.Heavy,
        ChargeCooldown = 8f,
        SearchConfig = TargetSearches.FromTheGround(9f),
        WeaponForEquip = TolvarkGear.CreateTorch(),
        ShouldSlideToTarget = true,
        SlideTriggerInfo = TolvarkAnimations.Dive[0],
        DistanceToSlide = 1.2f,
        SlideDuration = 0.18f,
        ShootCombo = new ComboModel
        {
            UseSingleAnimation = true,
            SingleAnimation = TolvarkAnimations.Torch,
            Attacks = [Cut(15f, hit: 3), Cut(15f, hit: 2), ComboHits.Final(TolvarkAnimations.Torch, 25f)],
        },
    };

    /// <summary>Two turns keep the crowd reeling, so that all of it is still there for the burst.</summary>
    public UltimateSkillModel Maelstrom { get; } = new()
    {
        Key = Key,
        SkillFamily = SkillFamilies.Ultimate,
        UseButtonTrigger = ButtonState.Press,
        BreakPriority = HitPriority.Ultimate,
        SearchConfig = TargetSearches.Within(
            6f, ThreadTargets.IsGrounded, AttributeConditions.IsAlive, needsUltimate: true, hitsAll: true),
        Combo = new ComboModel
        {
            Attacks =
            [
                Whirl(TolvarkAnimations.Maelstrom[0], hit: 2),
                Whirl(TolvarkAnimations.Maelstrom[1], hit: 3),
                ComboHits.Final(TolvarkAnimations.Maelstrom[2], 60f).Around(6f).With(DamageAttributesUtility.NoFocus).AsClimax(),
            ],
        },
    };

    private static DamageObject Piston(int variant, float damage, int hit) =>
        ComboHits.Light(TolvarkAnimations.Punch[variant], damage, hit).With(TolvarkSounds.PistonHit);

    private static DamageObject Cut(float damage, int hit) =>
        ComboHits.Light(TolvarkAnimations.Torch, damage, hit).With(TolvarkSounds.Sizzle);

    private static DamageObject Whirl(AnimatorTriggerInfo animation, int hit) =>
        ComboHits.Light(animation, 0f, hit).Around(5.5f);

    private static DashConfig Boost(AnimatorTriggerInfo animation, DamageObject damage) => new()
    {
        JumpAnimation = animation,
        JumpCurve = Curve.Smooth((0f, 0f), (0.2f, 0.06f), (0.78f, 1f)),
        JumpToTargetOffsetVector = new Vector2(1.6f, 0f),
        PlayDamageAnimation = false,
        Damage = damage,
    };
}
