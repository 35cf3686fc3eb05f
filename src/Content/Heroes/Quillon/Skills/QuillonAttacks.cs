using System.Numerics;
using Skyline.Content.Combat;
using Skyline.Content.Heroes.Shared;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Skills.Combat;
using Skyline.Skills.Combat.Aerial;
using Skyline.Skills.Combat.Gadgets;
using Skyline.Skills.Combat.Melee;
using Skyline.Skills.Combat.Rushes;
using Skyline.Skills.Combat.Throws;
using Skyline.Skills.Combat.Weapons;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.Passive.Stats;
using Skyline.Skills.Framework.States;
using Skyline.Skills.Framework.Usage;
using Skyline.Skills.Graph;
using Skyline.Units.Stats;

namespace Skyline.Content.Heroes.Quillon.Skills;

/// <summary>Quillon's fighting moves: he shocks one enemy and is already at the next.</summary>
public sealed class QuillonAttacks
{
    private const string Key = "Quillon";
    private const float Reach = 16f;

    private static readonly Curve Darting = Curve.Smooth((0f, 0f), (0.5f, 0.7f), (1f, 1f));

    public PowerStrikeSkillModel PowerStrike { get; } = new()
    {
        Key = Key,
        SkillFamily = SkillFamilies.Attack,
        UseButtonTrigger = ButtonState.Hold,
        BreakPriority = HitPriority.Heavy,
        ChargeCooldown = 2f,
        SearchConfig = TargetSearches.FromTheGround(10f),
        MinDashDistance = 1.8f,
        DashConfig = new DashConfig
        {
            JumpAnimation = QuillonClips.Dart[1],
            JumpCurve = Darting,
            JumpToTargetOffsetVector = new Vector2(1.3f, 0f),
            PlayDamageAnimation = false,
        },
        Combo = new ComboModel { Attacks = [ComboHits.Final(QuillonClips.Haymaker, 26f)] },
        BonusAttack = Shocks.Hit(10f, seconds: 1.5f),
        BonusAttackRadius = QuillonEffects.DischargeRadius,
        BonusEffectUnderFeet = QuillonEffects.Discharge,
    };

    public MultipleShootSkillModel Shoot { get; } = new()
    {
        Key = Key,
        SkillFamily = SkillFamilies.Shoot,
        UseButtonTrigger = ButtonState.Tap | ButtonState.Hold,
        BreakPriority = HitPriority.Heavy,
        ChargeCooldown = 1.2f,
        TakeChargeOnComplete = true,
        SearchConfig = TargetSearches.FromTheGround(22f),
        ExtraSearchConfigs = [TargetSearches.NobodyOnTheGround()],
        SkillDurationScale = 0.95f,
        ShootAnimations = [QuillonClips.Zap[0], QuillonClips.Zap[1], QuillonClips.Zap[2]],
        Shoots =
        [
            new SingleWebShootData
            {
                EventName = AnimatorEventsConfig.SHOOT,
                SpawnAnchor = new UnitEffectSpawnAnchor { Bone = HumanBone.RightHand },
                SpawnSound = QuillonSounds.SparkShot,
                ProjectileKey = QuillonEffects.Bolt,
                ProjectileSpeed = 40f,
                ProjectileRotationSpeed = 30f,
                Damage = Shocks.Ranged(5f, seconds: 0.9f),
            },
        ],
    };

    public ContextBasedSkillModel Rain { get; } = ShockingRain.Create();

    public JumpAndAttackSkillModel DashStrike { get; } = new()
    {
        Key = Key,
        SkillFamily = SkillFamilies.Special,
        UseButtonTrigger = ButtonState.Press,
        BreakPriority = HitPriority.Heavy,
        ChargeCooldown = 2.5f,
        SearchConfig = TargetSearches.FromTheGround(Reach),
        ExtraSearchConfigs = [TargetSearches.NobodyOnTheGround()],
        PrepareMoveAnimation = QuillonClips.Dart[0],
        MoveAnimation = QuillonClips.Dart[1],
        JumpDuration = 0.2f,
        JumpHorizontalCurve = Darting,
        NoTargetRunDistance = 7f,
        AttackAnimationDurationScale = 0.8f,
        Combo = new ComboModel { SingleAnimation = QuillonClips.Strike[0], Attacks = [Shocks.Hit(16f, seconds: 1.2f)] },
    };

    public ChainStrikesSkillModel ChainStrike { get; } = new()
    {
        Key = Key,
        SkillFamily = SkillFamilies.Special,
        UseButtonTrigger = ButtonState.Press,
        BreakPriority = HitPriority.Heavy,
        ChargeCooldown = 7f,
        SearchConfig = TargetSearches.FromTheGround(Reach),
        Jumps = [.. Enumerable.Range(0, 3).Select(ChainAnimations)],
        AnimationsPatterns = [[0, 1, 2], [1, 0, 2]],

        // The hit counter shows these as 1, 1.65 and 2.3 times the first.
        JumpDamages = [17, 28, 39],
        ShortJumpDistance = 5f,
        Jump = ChainLeap(height: 0.6f),
        ShortJump = ChainLeap(height: 0f),
    };

    public ThrowGrenadeSkillModel Grenade { get; } = new()
    {
        Key = Key,
        SkillFamily = SkillFamilies.Gadget,
        UseButtonTrigger = ButtonState.Press,
        BreakPriority = HitPriority.Heavy,
        ChargeCooldown = 10f,
        SearchConfig = TargetSearches.FromTheGround(18f),
        ExtraSearchConfigs = [TargetSearches.NobodyOnTheGround()],
        ThrowObject = QuillonEffects.CreateGrenade(),
        ThrowTrigger = QuillonClips.Toss,
        SpawnProjectileBone = HumanBone.RightHand,
        OptimalThrowDistance = 10f,
        FlyDuration = 0.5f,
        ThrowDistance = 9f,
        MaxHeight = 2.2f,
        HeightCurve = Curve.Smooth((0f, 0f), (0.45f, 1f), (1f, 0f)),
        SplashRadius = QuillonEffects.DischargeRadius,
        Damage = Shocks.Ranged(14f, seconds: 3f),
    };

    public ActiveSkillModel[] Shots => [Rain, Shoot];

    public ActiveSkillModel[] Dashes => [ChainStrike, DashStrike];

    public ActiveSkillModel[] All => [PowerStrike, .. Shots, .. Dashes, Grenade];

    public IEnumerable<DecodedSkill> Decode() =>
    [
        HeroSkills.Decode("PowerStrike", PowerStrike),
        HeroSkills.Upgrade("Quillon_PowerStrikeSplash", StatsUtility.AIR_LAUNCH_BONUS_ATTACK, AirLauncherSkill.BonusThreshold),
        HeroSkills.Decode("ShockingShoot", [Shoot], HeroSkills.Raise("Shock", StatsUtility.SCALE_SHOCKING_DURATION, 1f)),
        HeroSkills.Decode("Quillon_ShockingRain", Rain),
        HeroSkills.Decode("DashStrike", DashStrike),
        HeroSkills.Decode("Quillon_ChainStrike", ChainStrike),
        HeroSkills.Decode("Quillon_ShockingGrenade", Grenade),
        HeroSkills.Upgrade("Quillon_ExtraShockTime", StatsUtility.SCALE_SHOCKING_DURATION, 0.5f),
        HeroSkills.Decode("Quillon_FastRecharge", [], new SetSkillStatsPassiveSkillModel
        {
            Key = "FastRecharge",
            ApplyToAllSkills = true,
            Operations = [new(StatsUtility.SKILL_CHARGE_COOLDOWN, 0.7f, StatOperation.Multiplie)],
        }),
    ];

    private static JumpData ChainAnimations(int strike) => new()
    {
        JumpPrepareTrigger = QuillonClips.Dart[0], JumpTrigger = QuillonClips.Dart[1], JumpDamageTrigger = QuillonClips.Strike[strike],
    };

    /// <summary>It is down before it ends, because the chain goes on only from the ground.</summary>
    private static JumpData ChainLeap(float height) => new()
    {
        JumpAceleration = Darting,
        JumpCurve = Curve.Linear((0f, 0f), (0.4f, 1f), (0.8f, 0f)),
        JumpHeight = height,
        JumpMaxHeightFunction = Curve.Constant(1f),
        StrikeDamage = Shocks.Hit(0f, seconds: 1.5f),
    };
}
