using Skyline.Content.Characters;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Characters.Models;
using Skyline.Content.Combat;
using Skyline.Content.Combat.Weapons;
using Skyline.Content.Enemies.Bosses.Shared;
using Skyline.Content.Enemies.Gunner;
using Skyline.Content.Enemies.Shared;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Skills.Combat.Throws;
using Skyline.Skills.Combat.Weapons;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.Passive.Defence;
using Skyline.Units.Presets;

namespace Skyline.Content.Enemies.Bosses.Gang;

/// <summary>The chairman of three merged gangs: a pistol, then grenades, then bursts from behind a shield.</summary>
public sealed class GangBossDefinition : BossDefinition
{
    public static readonly UnitId Id = new("BossGang");

    private const float ShieldHealth = 20f;

    public override IReadOnlyList<Appearance> Appearances { get; } =
    [
        new(Id.ToString(), static () => new GangBossDesign()),
    ];

    public override int Health => 340;

    public override AnimationSet CreateAnimations(CommonAnimations common) => WithStance(common, GangBossClips.Stance)
        .WithStages(common.Clips, GangBossClips.Stance, GangBossClips.Open, GangBossClips.Rally, BossSounds.Gavel)
        .On(GunnerClips.Aim, GunnerClips.AimPistol(common.Clips))
        .On(GangBossClips.Fire, new AnimatorAction(common.Clips[GangBossClips.Shot]) { FadeIn = 0.03f })
        .On(GangBossClips.Lob, common.Clips[GangBossClips.Throw])
        .On(GangBossClips.Swat, common.Clips[GangBossClips.Objection]);

    public override UnitPreset CreateUnit(Avatar avatar, Armory armory) => Boss(
        avatar,
        Physique.Light with { Radius = 0.4f },
        EnemyTactics.Opponent(),
        [
            new(AttackSeries.Of(CreateShot("Shot", shots: 6, damage: 11f), AttackSeries.Within(16f))),
            new(AttackSeries.Of(CreateLob("Lob", avatar.Model), AttackSeries.Within(13f)).Then(CreateLob("SecondLob", avatar.Model))),
            new(AttackSeries.Of(CreateShot("Burst", shots: 9, damage: 14f), AttackSeries.Within(16f)))
            {
                Defence = new SkillsList { PassiveSkills = [CreateShield()] },
            },
        ],
        Burst("Objection", GangBossClips.Swat, 10f, BossEffects.Papers),
        armory.Pistol(avatar.Model),
        rest: 0.1f);

    private static WeaponShootSkillModel CreateShot(string key, int shots, float damage) => new()
    {
        Key = key,
        BreakPriority = HitPriority.Unstoppable,
        IkEnabled = false,
        AimAnimationTriggerKey = GunnerClips.Aim,
        AimSound = WeaponSounds.LaserAim,
        AimDuration = 1.1f,
        ShootDelay = 0.25f,
        SpreadRadius = 0.25f,
        SpreadDistance = 10f,
        ProjectileName = Projectiles.Bullet,
        ProjectileSpeed = 45f,
        ProjectileRotateSpeed = 20f,
        ShootLoops = shots,
        BulletDamage = EnemyAttacks.Bullet(GangBossClips.Fire, damage),
        ObstaclesLayer = CombatLayers.Cover,
    };

    private static ThrowGrenadeSkillModel CreateLob(string key, CharacterModel holder) => new()
    {
        Key = key,
        BreakPriority = HitPriority.Unstoppable,
        SearchConfig = EnemyAttacks.AnyTarget(reach: 25f),
        ThrowObject = Grenades.CreateTemplate(holder),
        ThrowTrigger = GangBossClips.Lob,
        OptimalThrowDistance = 6f,
        FlyDuration = 1f,
        MaxHeight = 4f,
        HeightCurve = EnemyAttacks.Arc(),
        Damage = ComboHits.Final(GangBossClips.Lob, 24f),
        SplashRadius = Grenades.Blast,
    };

    private static ShieldModel CreateShield() => new()
    {
        Key = "Immunity",
        Material = ShieldEffects.Shine("Chairman's shield", Color.Hex(0x63C8FF)),
        ShieldHealth = ShieldHealth,
        TimerDuration = 60f,
        EffectVisibilityCurve = Curve.Linear((0f, 0.3f), (1f, 0.6f)),
        EffectVisibilityDenominator = ShieldHealth,
    };
}
