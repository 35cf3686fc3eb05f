using Skyline.Combat.Damage;
using Skyline.Content.Audio;
using Skyline.Content.Combat;
using Skyline.Content.Heroes.Shared;
using Skyline.Content.Heroes.Tolvark.Effects;
using Skyline.Engine.Ui;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Skills.Combat.Gadgets;
using Skyline.Skills.Combat.Summons;
using Skyline.Skills.Combat.Summons.Drones;
using Skyline.Skills.Framework.Passive.Defence;
using Skyline.Skills.Framework.Usage;
using Skyline.Units.Stats;

namespace Skyline.Content.Heroes.Tolvark.Skills;

/// <summary>Tolvark's two gadgets, of which he wears one, and their upgrades. Neither has a button.</summary>
internal static class TolvarkGadgets
{
    private const string Shield = "Tolvark_Gadget_EnergeticShield_";
    private const string Drone = "Tolvark_Gadget_FireflyDrone_";

    public static IEnumerable<DecodedSkill> Decode() =>
    [
        HeroSkills.Decode(Shield + "Shield", [], CreateShield()),
        HeroSkills.Upgrade(Shield + "Strength", StatsUtility.GADGET_ENERGETIC_SHIELD_STRENGTH, 2f),
        HeroSkills.Upgrade(Shield + "Cooldown", StatsUtility.GADGET_ENERGETIC_SHIELD_COOLDOWN, -5f),
        HeroSkills.Upgrade(Shield + "Reflection", StatsUtility.GADGET_ENERGETIC_SHIELD_REFLECTION, 1f),
        HeroSkills.Decode(Drone + "Drone", [], new FireflyDronePassiveSkillModel { Key = "Tolvark", FireflyDroneModel = CreateDrone() }),
        HeroSkills.Upgrade(Drone + "Second", StatsUtility.GADGET_FIREFLY_DRONE_COUNT, 1f),
        HeroSkills.Upgrade(Drone + "Third", StatsUtility.GADGET_FIREFLY_DRONE_COUNT, 1f),
        HeroSkills.Upgrade(Drone + "Strength", StatsUtility.GADGET_FIREFLY_DRONE_STRENGTH, 3f),
        HeroSkills.Upgrade(Drone + "Rocket", StatsUtility.GADGET_FIREFLY_DRONE_ROCKET_SHOT, 1f),
    ];

    private static EnergeticShieldSkillModel CreateShield() => new()
    {
        Key = "Tolvark",
        Strength = 2,
        Cooldown = 14f,
        ReflectionDamage = ComboHits.Light(new AnimatorTriggerInfo(), 10f, hit: 0).With(TolvarkSounds.Sizzle),
    };

    private static FireflyDroneModel CreateDrone() => new()
    {
        PrefabId = TolvarkGear.Drone,
        MoveSpeed = 7f,
        AngularSpeed = 360f,
        MaxRotationSpeed = 360f,
        StoppingDistance = 0.4f,
        DesiredDistance = 3.5f,
        ChangeDestinationOffsetPeriod = 3f,
        TeleportDistance = 3f,
        AttackRange = 7f,
        ReloadTime = 2.6f,
        BreakPriority = HitPriority.Light,
        SpawnDelay = 0.8f,
        DespawnDelay = 3f,
        SpawnEffect = TolvarkEffects.Bubbles,
        LaserLayerMask = CombatLayers.Enemies | CombatLayers.Cover,
        ReachTargetLaserDuration = 0.3f,
        LaunchRocketSkillFamily = SkillFamilies.Shoot,
        RocketExplosionEffect = TolvarkEffects.TorpedoBurst,
        ShotData = Shot(TolvarkGear.Spark, TolvarkSounds.DroneShot, TolvarkArsenal.Blast(new(), 3f).With(TolvarkSounds.Sizzle)),
        RocketData = Shot(TolvarkGear.Torpedo, TolvarkSounds.TorpedoLaunch, TolvarkArsenal.Blast(new(), 6f)),
    };

    private static StunTurretShotData Shot(string projectile, SoundDefinition sound, DamageObject damage) => new()
    {
        SpawnSound = sound,
        ProjectileKey = projectile,
        ProjectileSpeed = 26f,
        ProjectileRotationSpeed = 30f,
        Damage = damage,
    };
}
