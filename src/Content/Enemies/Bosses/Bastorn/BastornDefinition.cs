using System.Numerics;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Characters.Models;
using Skyline.Content.Combat;
using Skyline.Content.Combat.Weapons;
using Skyline.Content.Effects;
using Skyline.Content.Enemies.Bosses.Shared;
using Skyline.Content.Enemies.Shared;
using Skyline.Engine.Animation;
using Skyline.Engine.Rendering;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Presentation.Animation;
using Skyline.Skills.Combat;
using Skyline.Skills.Combat.Melee;
using Skyline.Skills.Combat.Rockets;
using Skyline.Units.Presets;

namespace Skyline.Content.Enemies.Bosses.Bastorn;

/// <summary>
/// The stoker who would boil the canal dry: a charge or fists that end in steam, then coals that set fire to the ground, then two charges.
/// </summary>
public sealed class BastornDefinition : BossDefinition
{
    public static readonly UnitId Id = new("BossBastorn");

    public override IReadOnlyList<Appearance> Appearances { get; } =
    [
        new(Id.ToString(), static () => new BastornDesign()),
    ];

    public override int Health => 290;

    public override AnimationSet CreateAnimations(CommonAnimations common) =>
        WithStance(common, BastornClips.Stance, PersonalityClips.HeavyWalk, PersonalityClips.HeavyRun)
            .WithStages(common.Clips, BastornClips.Stance, BastornClips.Open, BastornClips.Rally, BossSounds.SteamWhistle)
            .On(BastornClips.Punch, common.Clips[BastornClips.RightPiston], common.Clips[BastornClips.LeftPiston])
            .On(BastornClips.Vent, common.Clips[BastornClips.Blowoff])
            .On(BastornClips.Volley, common.Clips[BastornClips.Fire])
            .On(BastornClips.Stoke, common.Clips[BastornClips.Shovel])
            .On(BastornClips.Charge, common.Clips[BastornClips.BuildUp], common.Clips[BastornClips.Run], common.Clips[BastornClips.Brake]);

    public override UnitPreset CreateUnit(Avatar avatar, Armory armory)
    {
        var fists = EnemyAttacks.Melee(
            "Pistons", HitPriority.Unstoppable,
            ComboHits.Light(BastornClips.Punch[0], 14f, hit: 0), ComboHits.Light(BastornClips.Punch[1], 14f, hit: 1));
        var vent = CreateVent("Vent");
        var charge = BossMoves.Charge(BastornClips.Charge, 24f, distance: 15f, width: 1.7f);
        var clinker = Spills.CreateTemplate(
            "Clinker", avatar.Model, CreateClinker(), BossEffects.Fire, BossSounds.SteamBlast, EffectTags.Explosion);
        var stoke = BossMoves.Toss("Stoke", clinker, BastornClips.Stoke, 7f, BossSounds.SteamBlast, BossEffects.Fire * 1.5f);
        return Boss(
            avatar,
            Physique.Heavy with { RunSpeed = 4.2f, Radius = 0.55f },
            EnemyTactics.Brute(),
            [
                new(
                    AttackSeries.Of(charge, AttackSeries.Within(7f)).Then(vent),
                    AttackSeries.Of(fists, EnemyAttacks.MeleeRange).Then(fists).Then(vent)),
                new(AttackSeries.Of(CreateVolley(), AttackSeries.Within(14f)).Then(stoke).Then(vent)),
                new(AttackSeries.Of(charge, AttackSeries.Within(7f)).Then(charge).Then(vent)),
            ],
            CreateVent("Blowoff"));
    }

    private static Mesh CreateClinker() =>
        new MeshBuilder { Color = BossEffects.Fire }.Sphere(Vector3.Zero, new Vector3(0.2f)).Build("Clinker");

    private static RocketRainSkillModel CreateVolley()
    {
        var coal = EnemyAttacks.Bullet(BastornClips.Volley, 9f);
        return new RocketRainSkillModel
        {
            Key = "Volley",
            BreakPriority = HitPriority.Unstoppable,
            SearchConfig = EnemyAttacks.AnyTarget(reach: 25f),
            Combo = new ComboModel { UseSingleAnimation = true, SingleAnimation = BastornClips.Volley, Attacks = [coal, coal] },
            BothRocketsShootAnimationEvent = AnimatorEventsConfig.SHOOT,
            ProjectileName = BossEffects.Coal,
            ProjectileExplosionEffect = EffectTags.Explosion,
            ProjectileLifetime = 3f,
            ProjectileSpeed = 11f,
            SplashTriggerDistance = 0.4f,
            SplashRadius = 1.2f,
            RocketSpreadRadius = 0.7f,
        };
    }

    private static SplashSkillModel CreateVent(string key) => Burst(key, BastornClips.Vent, 24f, BossEffects.Steam);
}
