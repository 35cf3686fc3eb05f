using System.Numerics;
using Skyline.Combat.Projectiles.Movements;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Characters.Models;
using Skyline.Content.Combat;
using Skyline.Content.Combat.Weapons;
using Skyline.Content.Effects;
using Skyline.Content.Enemies.Shared;
using Skyline.Engine.Animation;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Presentation.Effects;
using Skyline.Skills.Combat.Weapons;
using Skyline.Units.Attributes;
using Skyline.Units.Conditions;
using Skyline.Units.Presets;

namespace Skyline.Content.Enemies.Bazooka;

/// <summary>The artillery, whose rockets fall where the hero stood.</summary>
public sealed class BazookaDefinition : EnemyDefinition
{
    public static readonly UnitId Id = new("City_Bazooka_Bandit");

    public override IReadOnlyList<Appearance> Appearances { get; } =
    [
        new(Id.ToString(), static () => new BazookaDesign()),
    ];

    public override int Health => 55;

    public override AnimationSet CreateAnimations(CommonAnimations common) =>
        WithStance(common, BazookaClips.Stance, PersonalityClips.HeavyWalk, PersonalityClips.HeavyRun)
            .On(BazookaClips.Launch, common.Clips[BazookaClips.Fire]);

    public override UnitPreset CreateUnit(Avatar avatar, Armory armory)
    {
        var launcher = armory.Launcher(avatar.Model);
        var behaviour = EnemyBehaviours.Ranged(
            EnemyTactics.Artillery(),
            cooldown: 4f,
            AttackSeries.Of(CreateRocket(), new Vector2(5f, 20f), new WeaponCondition { WeaponPreset = launcher }),
            EnemyAttacks.KickWhenDisarmed());
        return Preset(avatar, Physique.Heavy with { Radius = 0.4f, SecondsDown = 1.1f }, behaviour, launcher);
    }

    private static FlameStrikeSkillModel CreateRocket()
    {
        var blast = ComboHits.Final(BazookaClips.Launch, 24f);
        blast.Data.Attributes.Add(DamageAttributesUtility.Ranged);
        blast.Effects.Effect = new EffectSelector(EffectTags.Explosion);
        return new FlameStrikeSkillModel
        {
            Key = "Rocket",
            BreakPriority = HitPriority.Light,
            ShootAnimation = BazookaClips.Launch,
            ProjectileName = Projectiles.Rocket,
            MissleDamage = blast,
            AttackRadius = new Vector2(0f, 0.5f),
            ProjectileMovementConfig = new ProjectileMovementConfig { Speed = 11f, TurnToTargetSpeed = 5f },
            MoveToTargetDelay = 0.35f,
            ProjectiveActivateDelay = 1.05f,
            DistanceToExplode = 0.4f,
            SplashRadius = Projectiles.RocketBlast,
            ExplodeSound = WeaponSounds.Explosion,
            GroundLayerMask = CombatLayers.Cover,
        };
    }
}
