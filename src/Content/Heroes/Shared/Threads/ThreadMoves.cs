using Skyline.Combat.Damage;
using Skyline.Content.Audio;
using Skyline.Content.Combat;
using Skyline.Content.Ui.Kit.Icons;
using Skyline.Engine.Animation;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Skills.Combat.Aerial;
using Skyline.Skills.Combat.Gadgets;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.Passive.Focus;
using Skyline.Skills.Framework.Usage;
using Skyline.Units.Attributes;
using Skyline.Units.Stats;

namespace Skyline.Content.Heroes.Shared.Threads;

/// <summary>Every fighting move of a thread hero: the skills that the tree gives, and how they chain.</summary>
/// <param name="key">The hero's name.</param>
/// <param name="reach">How far a strand flies.</param>
public sealed class ThreadMoves(string key, float reach)
{
    public ThreadSpecials Specials { get; } = new(key, reach);

    public ThreadAirAttacks Air { get; } = new(key);

    public ThreadFinishers Finishers { get; } = new(key, reach);

    /// <summary>The gadget that ties enemies up.</summary>
    public WebShotSkillModel Shot { get; } = new()
    {
        Key = key,
        SkillFamily = SkillFamilies.Gadget,
        UseButtonTrigger = ButtonState.Tap | ButtonState.Hold,
        BreakPriority = HitPriority.Heavy,
        AllowRun = true,
        MaxCharges = 3,
        ChargeCooldown = 7f,
        TreatChargesAsCooldown = false,
        SearchConfig = TargetSearches.Within(reach * 1.4f, AttributeConditions.IsAlive, ThreadTargets.IsStanding),
        ExtraSearchConfigs = [TargetSearches.NobodyOnTheGround()],
        ShootAnimation = ThreadAnimations.Shot[0],
        TakeAllAnimation = ThreadAnimations.Shot[1],
        TakeAllShootEvent = AnimatorEventsConfig.SHOOT,
        ShootAllProjectileExcludeAttributes = [UnitAttributesUtility.Stunned],
        ShootsWeb = [Ball(ThreadHits.Bind(3f, seconds: 4f))],
        ShootsStun = [Ball(ThreadHits.Numb(3f, seconds: 4f))],
    };

    /// <summary>The moves that a dodge can cut: those in which the hero holds nobody and stays on the ground.</summary>
    public IEnumerable<ActiveSkillModel> Cancellable => [Specials.Launcher, Air.Launcher, Shot];

    /// <summary>The moves that only a finisher can cut.</summary>
    public IEnumerable<ActiveSkillModel> Committed =>
        [Air.Juggle, Air.SwingKick, .. Specials.Strikes, Specials.Yank, .. Specials.Throws, Specials.AirYank, Specials.AirStrike];

    public IEnumerable<SkillSequenceRule> FollowUps =>
    [
        HeroSkills.After(Air.Launcher, Air.Juggle, Specials.Launcher, Shot),
        HeroSkills.After(Air.Juggle, Specials.Launcher),
    ];

    public IEnumerable<SkillResource> Buttons =>
    [
        new(Specials.Launcher, ThreadIcons.Strike()),
        new(Finishers.Selector, ThreadIcons.Finisher()),
        new(Shot, SkillIcons.Shot()),
    ];

    /// <param name="movePrefix">Precedes the ids of the moves; the ids of upgrades and finishers begin with the hero's name.</param>
    public IEnumerable<DecodedSkill> Decode(string movePrefix) =>
    [
        HeroSkills.Decode($"{movePrefix}AirCombo", Air.Launcher, Air.Juggle),
        HeroSkills.Decode($"{movePrefix}SwingKick", Air.SwingKick),
        HeroSkills.Decode($"{movePrefix}WebStrike", [Specials.Launcher, .. Specials.Strikes]),
        HeroSkills.Decode($"{movePrefix}YankEnemy", Specials.Yank),
        HeroSkills.Decode($"{movePrefix}ThrowEnemy", Specials.Throws, HeroSkills.Raise("Throw", StatsUtility.KNOCK_OFF_THROW_SKILL, 1f)),
        HeroSkills.Decode($"{movePrefix}YankDown", Specials.AirYank),
        HeroSkills.Decode($"{key}FatalityMelee", Finishers.Selector, Finishers.Flurry, Finishers.Beating, Finishers.Knee),
        HeroSkills.Decode($"{key}FatalityRange", Finishers.Flip),
        HeroSkills.Upgrade($"{key}AirLaunchSplash", StatsUtility.AIR_LAUNCH_BONUS_ATTACK, AirLauncherSkill.BonusThreshold),
        HeroSkills.Upgrade($"{key}ExtraFocusOnFullCombo", StatsUtility.ATTACK_POWER_COMBO_BONUS_SCALER, 1f),
        HeroSkills.Decode($"{key}ExtraFocusOnLowHP", [], new ExtraAttackPowerForHealthModel { Key = key, AttackPowerBonus = 0.75f }),
    ];

    /// <summary>The thread moves of the Attack button, which are tried before the combo.</summary>
    public ActiveSkillModel[] AttacksBefore(ActiveSkillModel combo) => [Air.Juggle, Air.SwingKick, Air.Launcher, combo];

    private static SingleWebShootData Ball(DamageObject damage) => new()
    {
        EventName = AnimatorEventsConfig.WEB_SHOOT,
        SpawnAnchor = new UnitEffectSpawnAnchor { Bone = HumanBone.RightHand },
        SpawnSound = Sounds.StrandShot,
        ProjectileKey = ThreadPools.Ball,
        ProjectileSpeed = 34f,
        ProjectileRotationSpeed = 30f,
        Damage = damage,
    };
}
