using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Content.Combat;
using Skyline.Content.Heroes.Shared;
using Skyline.Content.Heroes.Shared.Threads;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Skills.Combat.Finishers;
using Skyline.Skills.Combat.Finishers.Bikes;
using Skyline.Skills.Combat.Finishers.Shadows;
using Skyline.Skills.Framework.Search;
using Skyline.Skills.Framework.Usage;
using Skyline.Units.Attributes;
using Skyline.Units.Presets;

namespace Skyline.Content.Heroes.Quillon.Skills;

/// <summary>The moves of Quillon's Ultimate button: his pace bike from near and far, and a lap through a whole gang.</summary>
public sealed class QuillonFinishers
{
    private const float CloseReach = 7f;

    /// <summary>Those in the bike's way fall with its target: one bike for one thug would be no ultimate.</summary>
    private const float KickShare = 0.33f;

    /// <param name="hero">Whose afterimages run the lap.</param>
    public QuillonFinishers(UnitPreset hero)
    {
        var bike = QuillonEffects.CreateBike();
        Far = CreateFar(bike);
        Lap = CreateLap(QuillonEffects.CreateAfterimage(hero));
        var (ordinary, immovable) = (
            TargetSearches.ForUltimate(CloseReach, ThreadTargets.IsGrounded),
            TargetSearches.ForUltimateOnImmovable(CloseReach, ThreadTargets.IsGrounded));
        Close = CreateClose("Quillon", bike, ordinary, ThreadFinishers.FellingDamage, duration: 1.7f);

        // A slower bike would leave a boss the time to leap away from it.
        Ram = CreateClose("QuillonRam", bike, immovable, 54f, duration: 1.1f);
        Ram.KickDamage.Data.Damage = 0f;
        Launcher = new FatalityLauncherModel
        {
            Key = "Quillon",
            SkillFamily = SkillFamilies.Ultimate,
            UseButtonTrigger = ButtonState.Press,
            BreakPriority = HitPriority.Ultimate,

            // The last available one wins, so the long run is left for enemies out of the short one's reach.
            Fatality = [Far, Close, Ram, Lap],
        };
    }

    public FatalityLauncherModel Launcher { get; }

    public MotorbikeCloseSkillModel Close { get; }

    /// <summary>The short run at whoever can't be thrown.</summary>
    public MotorbikeCloseSkillModel Ram { get; }

    public MotorbikeSkillModel Far { get; }

    public ShadowStrikeSkillModel Lap { get; }

    public IEnumerable<DecodedSkill> Decode() =>
    [
        HeroSkills.Decode("Quillon_FatalityMelee2", Launcher, Close, Ram),
        HeroSkills.Decode("Quillon_FatalityBike", Far),
        HeroSkills.Decode("Quillon_ShadowStrike", Lap),
    ];

    private static DamageObject Bump(float damage)
    {
        var bump = ThreadHits.Knockdown(damage);
        bump.Data.Attributes.Add(DamageAttributesUtility.NoFocus);
        bump.Effects.SlowMotion = false;
        return new DamageObject(bump) { Collider = new DamageCollider { Collider = new Vector3(2.6f, 1.6f, 1.6f), HeightOffset = 0.8f } };
    }

    private static MotorbikeCloseSkillModel CreateClose(
        string key, ITemplate bike, List<SearchUnitConfig> searches, float damage, float duration) => new()
        {
            Key = key,
            SkillFamily = SkillFamilies.Ultimate,
            UseButtonTrigger = ButtonState.Press,
            BreakPriority = HitPriority.Ultimate,
            SearchConfig = searches[0],
            ExtraSearchConfigs = searches[1..],
            BikePrefab = bike,
            UnitPoseAnimation = QuillonClips.Whistle,
            KickDamage = Bump(damage * KickShare),
            TargetDamage = Finishing(damage),
            Duration = duration,
            Distance = 20f,
            MoveToTargetAcceleration = Curve.Linear((0f, 0f), (0.4f, 0.12f), (0.7f, 0.45f), (1f, 1f)),
            MoveFromTargetAcceleration = Curve.Linear((0f, 0f), (0.5f, 0.18f), (1f, 1f)),
        };

    private static MotorbikeSkillModel CreateFar(ITemplate bike) => new()
    {
        Key = "Quillon",
        SkillFamily = SkillFamilies.Ultimate,
        UseButtonTrigger = ButtonState.Press,
        BreakPriority = HitPriority.Ultimate,
        SearchConfig = TargetSearches.ForUltimate(24f, ThreadTargets.IsGrounded)[0],
        ExtraSearchConfigs = TargetSearches.ForUltimate(24f, ThreadTargets.IsGrounded)[1..],
        BikePrefab = bike,
        UnitPoseAnimation = QuillonClips.Whistle,
        KickDamage = Bump(ThreadFinishers.FellingDamage * KickShare),
        TargetDamage = Finishing(ThreadFinishers.FellingDamage),
        SplashDamage = Bump(45f),
        SplashRadius = QuillonEffects.DischargeRadius,
        SplashEffect = QuillonEffects.On(HumanBone.Hips, QuillonEffects.Discharge),
        ExplosionSound = QuillonSounds.SparkBurst,
        SpawnBikeDelay = 0.3f,
        BikeToUnitSideOffset = 1.7f,
        BikeToUnitBackwardOffset = 5f,
        ExplosionOffset = -0.4f,
        PreferredDistance = 24f,
        PreferredDuration = 1f,
        MovementAcceleration = Curve.Linear((0f, 0f), (0.3f, 0.2f), (1f, 1f)),
        TargetBikeRotation = new Vector3(0f, 80f, 35f),
        RotationAcceleration = Curve.Linear((0.65f, 0f), (1f, 1f)),
    };

    private static ShadowStrikeSkillModel CreateLap(ITemplate<UnitAnimator> afterimage) => new()
    {
        Key = "Quillon",
        SkillFamily = SkillFamilies.Ultimate,
        UseButtonTrigger = ButtonState.Press,
        BreakPriority = HitPriority.Ultimate,
        SearchConfig = TargetSearches.ForUltimateOnCrowd(16f),
        Targets = 5,
        StrikeDamageValues = [130, 100, 80],
        StrikeDamage = Finishing(0f),
        PrepareAnimation = QuillonClips.Race[0],
        ReleaseAnimation = QuillonClips.Race[1],
        TrailPrefab = afterimage,
        SpiritPrefab = afterimage,
        TrailPose = QuillonClips.Race[2],
        SpiritPoses = [QuillonClips.Race[3]],
        SpiritFinalPoses = [QuillonClips.Race[4]],
        SpiritSpawnDuration = 0.08f,
        SpiritDestroyDuration = 0.3f,
        SpiritSendDamageTimeScale = 0.3f,
        SpawnSpiritEffect = QuillonEffects.On(HumanBone.Hips, QuillonEffects.Shock),
        DissolveSpiritEffect = QuillonEffects.On(HumanBone.Hips, QuillonEffects.Shock),
        ShawnShadowEffect = QuillonEffects.On(HumanBone.LeftFoot, QuillonEffects.Discharge),
        DissolveShadowEffect = QuillonEffects.On(HumanBone.Chest, QuillonEffects.Shock),
        SpawnShadowAfter = 0.9f,
        DissolveShadowAfter = 0.3f,
        ReleaseSpiritsPreferredDistance = 30f,
        ReleaseSpiritsPreferredDuration = 1f,
        ReleaseSpiritAcceleration = Curve.Smooth((0f, 0f), (1f, 1f)),
        SpiritJumpDelay = 0.07f,
        TimeScaleStart = Curve.Linear((0f, 0.7f), (0.6f, 0.2f), (1f, 0.05f)),
        TimeScaleStartDuration = 0.45f,
        TimeScaleRelease = Curve.Linear((0f, 0.15f), (0.6f, 0.35f), (1f, 1f)),
        TimeScaleReleaseDuration = 0.8f,
    };

    /// <summary>It also reaches a target that the bike has just knocked over.</summary>
    private static DamageObject Finishing(float damage)
    {
        var blow = ThreadHits.Finishing(damage);
        blow.Data.Attributes.Add(DamageAttributesUtility.CanAttackLayingTargets);
        return blow;
    }
}
