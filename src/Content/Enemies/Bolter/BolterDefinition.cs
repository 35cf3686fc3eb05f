using System.Numerics;
using Skyline.Combat.Weapons;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Characters.Models;
using Skyline.Content.Combat;
using Skyline.Content.Combat.Weapons;
using Skyline.Content.Effects;
using Skyline.Content.Enemies.Shared;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Skills.Combat;
using Skyline.Skills.Combat.Melee;
using Skyline.Skills.Combat.Weapons;
using Skyline.Skills.Framework.Passive;
using Skyline.Skills.Framework.Passive.Defence;
using Skyline.Skills.Framework.Passive.Stats;
using Skyline.Skills.Graph;
using Skyline.Units.Conditions;
using Skyline.Units.Presets;

namespace Skyline.Content.Enemies.Bolter;

/// <summary>Shoots until he is hurt, then blows up.</summary>
public sealed class BolterDefinition : EnemyDefinition
{
    public static readonly UnitId Id = new("Bolter");

    /// <summary>The fraction of his health below which the canister overloads.</summary>
    private const float OverloadHealth = 0.65f;

    public override IReadOnlyList<Appearance> Appearances { get; } =
    [
        new(Id.ToString(), static () => new BolterDesign()),
    ];

    public override int Health => 70;

    public override AnimationSet CreateAnimations(CommonAnimations common) => WithStance(common, BolterClips.Stance, BolterClips.Scurry)
        .On(BolterClips.Shoot, common.Clips[BolterClips.DrawAndShoot])
        .On(BolterClips.Overload, common.Clips[BolterClips.BlowUp]);

    public override UnitPreset CreateUnit(Avatar avatar, Armory armory)
    {
        var behaviour = EnemyBehaviours.Ranged(
            EnemyTactics.Bomber(),
            cooldown: 2.5f,
            AttackSeries.Of(CreateShot(armory.Pistol(avatar.Model)), new Vector2(2f, 12f), InStage(0)),
            AttackSeries.Of(CreateBlast(), AttackSeries.Within(1.5f), InStage(1)).Then(CreateDeath()));
        behaviour.Stages.AddRange(
            new UnitStage { HealthBorders = new Vector2(1f, OverloadHealth) },
            new UnitStage { HealthBorders = new Vector2(OverloadHealth, 0f), PassiveSkills = [.. CreateOverload()] });

        // A stage waits only so long for its unit to get up.
        return Preset(avatar, Physique.Light with { Knockback = new Vector2(5f, 5f), SecondsDown = 0f }, behaviour);
    }

    private static UnitHealthStageCondition InStage(int stage) => new() { UnitStage = LogicOperator.Equal, Stage = stage };

    private static EquipAndShootSkillModel CreateShot(WeaponPreset gun) => new()
    {
        Key = "Rivets",
        BreakPriority = HitPriority.Light,
        SearchConfig = EnemyAttacks.AnyTarget(reach: 20f),
        WeaponForEquip = gun,
        ShootCombo = new ComboModel
        {
            UseSingleAnimation = true,
            SingleAnimation = BolterClips.Shoot,
            Attacks = [EnemyAttacks.Bullet(BolterClips.Shoot, 7f), EnemyAttacks.Bullet(BolterClips.Shoot, 7f)],
        },
        ProjectileName = Projectiles.Bolt,
        ProjectileSpeed = 15f,
        ProjectileRotateSpeed = 0.5f,
    };

    private static IEnumerable<PassiveSkillModel> CreateOverload() =>
    [
        new EnergyShieldEffectPassiveSkillModel
        {
            Material = ShieldEffects.Shine("Overload", GroundMarker.Danger),
            Color = Color.Hex(0xFF5A1E),
            AppearDuration = 0.5f,
            AppearIntensity = Curve.Linear((0f, 0f), (0.3f, 3.2f), (0.9f, 2.4f)),
        },
        new SetMaxMovementSpeedPassiveSkillModel { MaxSpeed = 6f },
    ];

    private static SplashSkillModel CreateBlast() => new()
    {
        Key = "Blast",
        BreakPriority = HitPriority.Unstoppable,
        SplashAttack = EnemyAttacks.Blast(BolterClips.Overload, 34f, radius: 3f),
        SplashEffectUnderFeet = EffectTags.Explosion,
    };

    private static SuicideSkillModel CreateDeath() => new() { Key = "Death", FatalDamage = ComboHits.Final(BolterClips.Overload, 0f) };
}
