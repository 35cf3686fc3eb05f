using Skyline.Combat.Damage;
using Skyline.Content.Combat;
using Skyline.Content.Effects;
using Skyline.Content.Heroes.Shared;
using Skyline.Content.Heroes.Shared.Threads;
using Skyline.Presentation.Effects;
using Skyline.Presentation.Input;
using Skyline.Skills.Combat.Gadgets;
using Skyline.Skills.Combat.Summons;
using Skyline.Skills.Framework.Usage;
using Skyline.Units.Attributes;
using Skyline.Units.Stats;

namespace Skyline.Content.Heroes.Velkar.Skills;

/// <summary>Velkar's turret and knuckles, and the upgrades of all his gadgets.</summary>
public sealed class VelkarGadgets
{
    public StunTurretSkillModel Turret { get; } = new()
    {
        Key = "Velkar",
        SkillFamily = SkillFamilies.Gadget,
        UseButtonTrigger = ButtonState.Tap,
        AllowRun = true,
        ChargeCooldown = 18f,
        TreatChargesAsCooldown = false,
        SpawnMinHorizontalDistance = 1.2f,
        SpawnMaxHorizontalDistance = 2.2f,
        SpawnMaxVerticalDistance = 12f,
        SpawnCheckRadius = 0.4f,
        RotationAngleOnFailedSpawn = 30f,
        SpawnLayerMask = CombatLayers.Cover,
        StunTurretModel = new StunTurretModel
        {
            PrefabId = VelkarGear.Turret,
            RangeSphereId = VelkarGear.TurretRange,
            RotationSpeed = 260f,
            ShotRange = 7f,
            ShotDelay = 1.8f,
            BreakPriority = HitPriority.Heavy,
            NonShootableAttributesSet =
            [
                [.. UnitAttributesUtility.DeadAttributes, UnitAttributesUtility.Laying, UnitAttributesUtility.InAir,
                    UnitAttributesUtility.Stunned],
            ],
            SpawnEffect = EffectTags.WebHit,
            DetonationEffect = new EffectPreset("Turret detonation") { Effect = new EffectSelector(EffectTags.Detonation), Lifetime = 1.2f },
            ShotWeb = Shot(ThreadHits.Bind(3f, seconds: 2.5f)),
            ShotStun = Shot(ThreadHits.Numb(3f, seconds: 2.5f)),
            DetonationDamage = ThreadHits.Knockdown(20f),
        },
    };

    public BrassKnucklesPassiveSkillModel Knuckles { get; } = new()
    {
        Key = "Velkar",
        SkillFamily = "BrassKnuckles",
        MaxCharges = 3,
        ChargeCooldown = 10f,
        BaseAttackAttribute = Combos.BaseAttack,
        BaseAttackBoost = 6f,
        BrassKnuckleEquipments = [VelkarGear.LeftKnuckle, VelkarGear.RightKnuckle],
    };

    public IEnumerable<DecodedSkill> Decode(WebShotSkillModel shot) =>
    [
        HeroSkills.Decode("Velkar_Gadget_WebShot_Shot", shot),
        HeroSkills.Upgrade("Velkar_Gadget_WebShot_Charges", shot, StatsUtility.GADGET_WEB_SHOT_MAX_CHARGES, 2f),
        HeroSkills.Upgrade("Velkar_Gadget_WebShot_Cooldown", shot, StatsUtility.GADGET_WEB_SHOT_CHARGE_COOLDOWN, -2.5f),
        HeroSkills.Upgrade("Velkar_Gadget_WebShot_Duration", shot, StatsUtility.GADGET_WEB_SHOT_STUN_DURATION, 2f),
        HeroSkills.Upgrade("Velkar_Gadget_WebShot_Volley", shot, StatsUtility.GADGET_WEB_SHOT_SHOOT_ALL_CHARGES_AVAILABLE, 1f),
        HeroSkills.Decode("Velkar_Gadget_StunTurret_Turret", Turret),
        HeroSkills.Upgrade("Velkar_Gadget_StunTurret_Range", Turret, StatsUtility.GADGET_STUN_TURRET_RANGE, 3f),
        HeroSkills.Upgrade("Velkar_Gadget_StunTurret_Rate", Turret, StatsUtility.GADGET_STUN_TURRET_SHOT_DELAY, -0.7f),
        HeroSkills.Upgrade("Velkar_Gadget_StunTurret_Charges", Turret, StatsUtility.GADGET_STUN_TURRET_MAX_CHARGES, 1f),
        HeroSkills.Upgrade("Velkar_Gadget_StunTurret_Detonation", Turret, StatsUtility.GADGET_STUN_TURRET_DETONATION, 1f),
        HeroSkills.Decode("Velkar_Gadget_BrassKnuckles_Knuckles", [], Knuckles),
        HeroSkills.Upgrade("Velkar_Gadget_BrassKnuckles_Damage", StatsUtility.GADGET_BRASS_KNUCKLES_DAMAGE_INCREASE, 5f),
        HeroSkills.Upgrade("Velkar_Gadget_BrassKnuckles_Charges", StatsUtility.GADGET_BRASS_KNUCKLES_MAX_CHARGES, 2f),
        HeroSkills.Upgrade("Velkar_Gadget_BrassKnuckles_Cooldown", StatsUtility.GADGET_BRASS_KNUCKLES_COOLDOWN_DECREASE, 4f),
        HeroSkills.Upgrade("Velkar_Gadget_BrassKnuckles_BannedTechnique", StatsUtility.GADGET_BRASS_KNUCKLES_BANNED_TECHNIQUE, 1f),
    ];

    private static StunTurretShotData Shot(DamageObject damage) => new()
    {
        SpawnSound = ThreadSounds.TurretShot,
        ProjectileKey = ThreadPools.Ball,
        ProjectileSpeed = 24f,
        ProjectileRotationSpeed = 20f,
        Damage = damage,
    };
}
