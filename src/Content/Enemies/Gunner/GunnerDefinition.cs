using System.Numerics;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Characters.Models;
using Skyline.Content.Combat;
using Skyline.Content.Combat.Weapons;
using Skyline.Content.Enemies.Shared;
using Skyline.Engine.Animation;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Skills.Combat.Weapons;
using Skyline.Units.Conditions;
using Skyline.Units.Presets;

namespace Skyline.Content.Enemies.Gunner;

/// <summary>Bandits with guns: dangerous from afar, down in a moment.</summary>
public sealed class GunnerDefinition : EnemyDefinition
{
    public static readonly UnitId Pistol = new("City_Pistol_Bandit");
    public static readonly UnitId Rifle = new("City_Rifle_Bandit");

    public override IReadOnlyList<Appearance> Appearances { get; } =
    [
        new(Pistol.ToString(), static () => new PistolBanditDesign()),
        new(Rifle.ToString(), static () => new RifleBanditDesign()),
    ];

    public override int Health => 38;

    public override AnimationSet CreateAnimations(CommonAnimations common) => WithStance(common, GunnerClips.Stance)
        .On(GunnerClips.Aim, GunnerClips.AimPistol(common.Clips), common.Clips[GunnerClips.AimRifle])
        .On(GunnerClips.Fire, Snap(common.Clips[GunnerClips.FirePistol]), Snap(common.Clips[GunnerClips.FireRifle]));

    public override UnitPreset CreateUnit(Avatar avatar, Armory armory)
    {
        var (gun, shot) = new UnitId(avatar.Name) == Rifle
            ? (armory.Rifle(avatar.Model), CreateShot(variant: 1, shots: 3, damage: 6f))
            : (armory.Pistol(avatar.Model), CreateShot(variant: 0, shots: 1, damage: 13f));
        var behaviour = EnemyBehaviours.Ranged(
            EnemyTactics.Gunner(),
            cooldown: 3f,
            AttackSeries.Of(shot, AttackSeries.Within(16f), new WeaponCondition { WeaponPreset = gun }),
            EnemyAttacks.KickWhenDisarmed());
        return Preset(avatar, Physique.Light with { Knockback = new Vector2(6f, 7f), SecondsDown = 1.1f }, behaviour, gun);
    }

    private static AnimatorAction Snap(SkeletalClip clip) => new(clip) { FadeIn = 0.03f };

    private static WeaponShootSkillModel CreateShot(int variant, int shots, float damage) => new()
    {
        Key = "Shot",
        BreakPriority = HitPriority.Light,
        IkEnabled = false,
        AimAnimationTriggerKey = GunnerClips.Aim,
        AimAnimationTriggerId = variant,
        AimSound = WeaponSounds.LaserAim,
        AimDuration = 1.1f,
        ShootDelay = 0.25f,
        SpreadRadius = 0.25f,
        SpreadDistance = 10f,
        ProjectileName = Projectiles.Bullet,
        ProjectileSpeed = 45f,
        ProjectileRotateSpeed = 20f,
        ShootLoops = shots,
        BulletDamage = EnemyAttacks.Bullet(GunnerClips.Fire[variant], damage),
        CounterAttacks = [EnemyAttacks.Kick()],
        DistanceForCounterAttack = 1f,
        ObstaclesLayer = CombatLayers.Cover,
    };
}
