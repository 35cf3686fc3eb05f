using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Combat;
using Skyline.Content.Heroes.Shared;
using Skyline.Content.Heroes.Shared.Threads;
using Skyline.Engine.Animation;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Skills.Combat.Lightning;
using Skyline.Skills.Combat.Melee;
using Skyline.Skills.Combat.Shields;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.Usage;
using Skyline.Skills.Graph;
using Skyline.Units.Attributes;
using Skyline.Units.Stats;

namespace Skyline.Content.Heroes.Valdric.Skills;

/// <summary>Valdric's fighting moves: the shield goes out and comes back, and the ice axe freezes.</summary>
public sealed class ValdricAttacks
{
    private const string Key = "Valdric";
    private const float Reach = 18f;

    public ValdricAttacks()
    {
        var shield = ValdricEffects.CreateShield();
        ShieldRain = CreateRain(shield);
        ShieldBounce = CreateBounce(shield);
    }

    public ShieldRainSkillModel ShieldRain { get; }

    public ShieldBounceSkillModel ShieldBounce { get; }

    public ContextBasedSkillModel HeavyThrow { get; } = ThrowShield.Create();

    public SplashSkillModel Splash { get; } = new()
    {
        Key = Key,
        SkillFamily = SkillFamilies.Attack,
        UseButtonTrigger = ButtonState.Hold,
        BreakPriority = HitPriority.Heavy,
        ChargeCooldown = 3f,
        SearchConfig = TargetSearches.NobodyOnTheGround(),
        SplashAttack = new DamageObject(ThreadHits.Splash(20f, ValdricEffects.DriftRadius)) { AttackTrigger = ValdricClips.Axe[2] },
        SplashEffectUnderFeet = ValdricEffects.Drift,
    };

    public LightningHammerSkillModel ColdSnap { get; } = new()
    {
        Key = Key,
        SkillFamily = SkillFamilies.Special,
        UseButtonTrigger = ButtonState.Tap | ButtonState.Hold,
        BreakPriority = HitPriority.Heavy,
        ChargeCooldown = 3.5f,
        SearchConfig = TargetSearches.FromTheGround(Reach),
        ExtraSearchConfigs = [TargetSearches.NobodyOnTheGround()],
        Animation = ValdricClips.Axe[0],
        HammerRootPath = ValdricGear.Axe,
        PlayEffectTrigger = ValdricClips.BeginFrost,
        StopEffectTrigger = ValdricClips.EndFrost,
        LightEffect = ValdricEffects.On(HumanBone.RightHand, ValdricEffects.Beam, seconds: -1f),
        EffectsForScale = [ValdricEffects.Ray],
        EffectLengthScale = 0.95f,
        NoTargetEffectDistance = Reach,
        Damage = Freeze(18f, seconds: 1.6f),
        ExtraImpactEffect = ValdricEffects.Spikes(seconds: 1.4f),
    };

    public LightningStormSkillModel Whiteout { get; } = new()
    {
        Key = Key,
        SkillFamily = SkillFamilies.Gadget,
        UseButtonTrigger = ButtonState.Press,
        BreakPriority = HitPriority.Unstoppable,
        ChargeCooldown = 14f,
        SearchConfig = TargetSearches.Within(12f, TargetSearches.StandsFirm, TargetSearches.IsOnFeet, hitsAll: true),
        ExtraSearchConfigs = [TargetSearches.Nobody(TargetSearches.StandsFirm)],
        Animation = ValdricClips.Axe[1],
        Range = 6f,
        BeginMainEffectTrigger = ValdricClips.BeginFrost,
        ShowRadiusEffectTrigger = ValdricClips.ShowRadius,
        StormEffect = ValdricEffects.On(HumanBone.Chest, ValdricEffects.Gale, seconds: 1.3f),
        RadiusEffect = ValdricEffects.On(HumanBone.LeftFoot, ValdricEffects.GaleRing, seconds: 1f),
        LightHitEffect = ValdricEffects.Spikes(seconds: 2.2f),
        Damage = Freeze(24f, seconds: 2.5f),
    };

    public ActiveSkillModel[] Throws => [HeavyThrow, ShieldRain];

    public ActiveSkillModel[] Specials => [ShieldBounce, ColdSnap];

    public ActiveSkillModel[] All => [Splash, .. Throws, .. Specials, Whiteout];

    public IEnumerable<DecodedSkill> Decode() =>
    [
        HeroSkills.Decode("ValdricPowerSplash", Splash),
        HeroSkills.Decode("ValdricShieldRain", ShieldRain),
        HeroSkills.Decode("ValdricThrowShield", HeavyThrow),
        HeroSkills.Decode("ValdricLightningHammer", ColdSnap),
        HeroSkills.Decode("ValdricBouncingShield", ShieldBounce),
        HeroSkills.Decode("ValdricStormHammer", Whiteout),
        HeroSkills.Upgrade("ValdricStormSpreader", Whiteout, StatsUtility.STORM_RANGE, 4f),
    ];

    private static DamageObject Freeze(float damage, float seconds)
    {
        var hit = ThreadHits.Numb(damage, seconds);
        hit.Effects.Effect = new(ValdricEffects.Frost);
        hit.Effects.Sound = ValdricSounds.FrostCrack;
        hit.Effects.ShakeCamera = 0.6f;
        return hit;
    }

    private static DamageObject Clang(float damage, float size, int flinch = 0)
    {
        var hit = ComboHits.Light(new AnimatorTriggerInfo(), damage, flinch);
        hit.Data.Attributes.Add(DamageAttributesUtility.Ranged);
        hit.Effects.Sound = ValdricSounds.BrassClang;
        return new DamageObject(hit) { Collider = new DamageCollider { Size = size } };
    }

    private static ShieldRainSkillModel CreateRain(ITemplate shield) => new()
    {
        Key = Key,
        SkillFamily = SkillFamilies.Shoot,
        UseButtonTrigger = ButtonState.Tap | ButtonState.Hold,
        BreakPriority = HitPriority.Heavy,
        ChargeCooldown = 0.7f,
        TakeChargeOnComplete = true,
        SearchConfig = TargetSearches.Around(Reach),
        ExtraSearchConfigs = [TargetSearches.NobodyOnTheGround()],
        AnimatorTriggerInfo = ValdricClips.Throw[0],
        ShieldPrefab = shield,
        ShieldPath = ValdricGear.Shield,
        ShieldBonePath = nameof(HumanBone.LeftHand),
        ShieldSpeed = 42f,
        LookAtAngle = 30f,
        CurvePathMultipliers = new Vector2(6f, 7f),
        TrailEffectPreset = ValdricEffects.On(HumanBone.LeftHand, ValdricEffects.ShieldTrail, seconds: -1f),

        // Light and wide, and most throws sweep round in a curve: a help against gangs more than against one strong enemy.
        Damage = Clang(6f, size: 2.2f, CommonAnimations.GlancingHit),
    };

    private static ShieldBounceSkillModel CreateBounce(ITemplate shield) => new()
    {
        Key = Key,
        SkillFamily = SkillFamilies.Special,
        UseButtonTrigger = ButtonState.Hold,
        BreakPriority = HitPriority.Heavy,
        ChargeCooldown = 8f,
        SearchConfig = TargetSearches.FromTheGround(Reach),
        AnimatorTriggerInfo = ValdricClips.Throw[0],
        ShieldPrefab = shield,
        ShieldPath = ValdricGear.Shield,
        ShieldBonePath = nameof(HumanBone.LeftHand),
        ShieldSpeed = 32f,
        LookAtAngle = 180f,
        ShieldBounceMaxDistance = 14f,
        TrailEffectPreset = ValdricEffects.On(HumanBone.LeftHand, ValdricEffects.ShieldTrail, seconds: -1f),
        Damage = Clang(15f, size: 0.9f),
    };
}
