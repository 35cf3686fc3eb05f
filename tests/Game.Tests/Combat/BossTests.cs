using System.Numerics;
using Skyline.Ai;
using Skyline.Combat.Projectiles;
using Skyline.Content.Combat;
using Skyline.Content.Enemies;
using Skyline.Content.Enemies.Bosses.Dravmor;
using Skyline.Content.Enemies.Bosses.Gang;
using Skyline.Content.Enemies.Bosses.Shared;
using Skyline.Content.Enemies.Bosses.Sirrowe;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Animation;
using Skyline.Skills.Combat.Throws;
using Skyline.Skills.Combat.Weapons;
using Skyline.Skills.Framework;
using Skyline.TestSupport;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Events;

namespace Skyline.Tests.Combat;

/// <summary>Every boss, with his real skills and his own AI, against a hero in an empty arena.</summary>
public sealed class BossTests : IDisposable
{
    private const float MinWarning = 0.7f;

    private readonly FightFixture _arena = new();

    public static TheoryData<string> Bosses =>
        [.. EnemyRoster.Create().OfType<BossDefinition>().Select(static boss => boss.Appearances[0].Name)];

    private static double Now => Runtime.Current.Clock.GameTime;

    public void Dispose()
    {
        _arena.Dispose();
        Assert.Empty(_arena.Errors);
    }

    [Theory]
    [MemberData(nameof(Bosses))]
    public void In_each_stage_every_series_so_far_is_announced_hurts_an_idle_hero_and_ends_in_an_opening(string id)
    {
        var (hero, boss) = Begin(id);
        var (firstHit, damage) = (0d, 0f);
        hero.Events.Subscribe<TakeDamageSignal>(signal =>
        {
            (firstHit, damage) = (damage == 0f ? Now : firstHit, damage + signal.Damage.Data.Damage);
            hero.Health.Normalize = 1f;
        });

        for (var stage = 0; stage < 3; stage++)
        {
            boss.Health.Normalize = 0.95f - stage / 3f;
            Assert.True(_arena.PlayUntil(() => boss.State.HealthStage == stage && boss.IsOpen(), 20f), $"Stage {stage} never opens.");
            foreach (var series in boss.Stats.Preset!.BehaviourConfig!.Series.Where(series => series.IsAvailable.IsPassed(boss)))
            {
                var first = boss.CombatManager.ActiveSkills.Get(series.Skills[0].Skill);
                Assert.True(_arena.PlayUntil(Begins(boss, first), 90f), $"{first.Key} begins no series in stage {stage}.");

                // Out of the pools of earlier series.
                Runtime.Current.Scenes.FindAll<PoisonField>().ToList().ForEach(static pool => pool.Object.Destroy());
                var began = Now;
                var isRed = false;
                damage = 0f;
                Assert.True(_arena.PlayUntil(() => (isRed |= boss.State.Threat > 0.8f) & boss.IsOpen(), 12f), first.Key);
                _arena.Play(1.8f);

                Assert.True(isRed, $"{first.Key} has no red sign.");
                Assert.True(damage > 0f, $"{first.Key} misses.");
                Assert.True(firstHit - began >= MinWarning, $"{first.Key} hits after {firstHit - began} s.");
                Assert.Equal((true, 0f), (boss.IsOpen(), boss.State.Threat));
            }
        }
    }

    [Theory]
    [MemberData(nameof(Bosses))]
    public void A_stage_can_begin_at_any_moment_of_a_series(string id)
    {
        var (hero, boss) = Begin(id);
        hero.State.Attributes.TryApply(UnitAttributesUtility.Invulnerable);
        for (var round = 0; round < 12; round++)
        {
            // Each charge pushes him toward the end of the floor.
            hero.Body.Transform!.Position = Vector3.Zero;
            Assert.True(_arena.PlayUntil(() => boss.IsOpen(), 20f));
            Assert.True(_arena.PlayUntil(() => boss.State.Threat > 0f, 20f));
            _arena.Play(round * 0.23f);
            Assert.True(_arena.PlayUntil(() => !UnitUtils.HasAttribute(boss, UnitAttributesUtility.Invulnerable)));

            boss.Health.Normalize = round % 2 == 0 ? 0.2f : 0.5f;

            Assert.True(_arena.PlayUntil(() => UnitUtils.HasAttribute(boss, UnitAttributesUtility.Stunned), 3.1f));
            _arena.Play(0.5f);
            Assert.False(boss.CombatManager.ActiveSkills.HasRunningSkill);
        }
    }

    [Theory]
    [InlineData(false, 4)]
    [InlineData(true, 1)]
    public void The_duel_goes_on_for_as_long_as_the_hero_stays_in_front_of_the_blade(bool stepsBehind, int expectedHits)
    {
        var (hero, boss) = Begin(DravmorDefinition.Id.ToString());
        var hits = 0;
        hero.Events.Subscribe<TakeDamageSignal>(_ => hits++);
        Assert.True(_arena.PlayUntil(() => hits == 1));

        if (stepsBehind)
        {
            hero.Body.Transform!.Position = boss.Body.Position - boss.Body.Forward * 3f;
        }

        Assert.True(_arena.PlayUntil(() => boss.IsOpen(), 3f));
        Assert.Equal(expectedHits, hits);
    }

    [Theory]
    [InlineData(0.9f, 0f)]
    [InlineData(1.3f, 0f)]
    [InlineData(1.5f, 0f)]
    [InlineData(1.5f, 2.5f)]
    [InlineData(-9f, 0f)]
    public void Each_shot_of_a_volley_leaves_the_gun_and_hits_a_hero_who_presses_or_passes_the_shooter(float ahead, float right)
    {
        var (hero, boss) = Begin(GangBossDefinition.Id.ToString());
        var volley = (WeaponShootSkillModel)boss.Stats.Preset!.BehaviourConfig!.Series[0].Skills[0].Skill;
        var hits = 0;
        var flying = new List<Projectile>();
        hero.Events.Subscribe<TakeDamageSignal>(_ => hits++);

        Assert.True(_arena.PlayUntil(
            () =>
            {
                // About as far as the muzzle, beside it or far behind, and not moved by what hits him.
                hero.Body.Transform!.Position = boss.Body.Transform!.ToWorld(new Vector3(right, 0f, ahead));
                var before = flying;
                flying = [.. Runtime.Current.Scenes.FindAll<Projectile>()];
                var muzzle = boss.Weapons.CurrentWeapon!.MuzzleFlash!.Position;
                Assert.All(flying.Except(before), shot => Assert.InRange(Vector3.Distance(shot.Object.Position, muzzle), 0f, 1f));
                return boss.IsOpen();
            },
            8f));

        _arena.Play(0.3f);
        Assert.Equal(volley.ShootLoops, hits);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_boss_answers_lashes_that_draw_him_closer_but_no_other_ranged_hits(bool pulls)
    {
        var (hero, boss) = Begin(GangBossDefinition.Id.ToString());
        boss.Body.Transform!.Require<EnemyController>().EnableAI = false;
        var answers = false;
        for (var hit = 0; hit < 3; hit++)
        {
            var lash = ComboHits.Light(new AnimatorTriggerInfo(), 5f, hit: 1).With(DamageAttributesUtility.Ranged);
            lash.Data.Attributes.AddRange(pulls ? [DamageAttributesUtility.PullToSource] : []);
            lash.TemporaryData.Inflictor = hero;
            hero.CombatManager.SendDamage(lash, [boss]);
            answers |= _arena.PlayUntil(() => boss.CombatManager.ActiveSkills.HasRunningSkill, 0.7f);
        }

        Assert.Equal(pulls, answers);
    }

    [Fact]
    public void A_leaping_boss_does_not_follow_the_hero_over_the_edge()
    {
        var (hero, boss) = Begin(SirroweDefinition.Id.ToString());
        boss.Health.Normalize = 0.5f;
        Assert.True(_arena.PlayUntil(() => UnitUtils.HasAttribute(boss, UnitAttributesUtility.FlyingUp), 20f));

        hero.Body.Transform!.Position = new Vector3(300f, -5f, 0f);

        Assert.True(_arena.PlayUntil(() => !UnitUtils.HasAttribute(boss, UnitAttributesUtility.FlyingUp), 8f));
        _arena.Play(0.2f);
        Assert.InRange(boss.Body.Position.Length(), 0f, 10f);
    }

    [Theory]
    [MemberData(nameof(Bosses))]
    public void No_boss_follows_a_hero_so_far_up_that_he_falls_to_his_death_or_is_left_there(string id)
    {
        var (hero, boss) = Begin(id);
        var isHurt = false;
        hero.Events.Subscribe<TakeDamageSignal>(_ =>
        {
            isHurt = true;
            hero.Health.Normalize = 1f;
        });
        foreach (var (stage, hasRoof) in new[] { (0, true), (0, false), (1, true), (1, false), (2, true), (2, false) })
        {
            boss.Health.Normalize = 0.95f - stage / 3f;
            var (health, place) = (boss.Health.Normalize, boss.Body.Position.WithY(12f) + Maths.Right * 4f);
            var roof = new SceneObject("Roof") { Position = place - Maths.Up * 0.5f, Layer = UnitUtils.EnvironmentLayer, IsActive = hasRoof };
            roof.Add(new BoxCollider { Size = new Vector3(6f, 1f, 6f) });
            Runtime.Current.Scenes.Add(roof);
            for (var start = Now; Now - start < 9d;)
            {
                hero.Body.Transform!.Position = place;
                hero.Body.Velocity = Vector3.Zero;
                _arena.Play(0.01f);
                Assert.InRange(boss.Body.Position.Y, -0.1f, 6.1f);
            }

            roof.Destroy();
            hero.Body.Transform!.Position = boss.Body.Position.Flat() + Maths.Right * 4f;
            isHurt = false;
            Assert.True(_arena.PlayUntil(() => isHurt, 25f), $"The fight doesn't go on in stage {stage}.");
            Assert.Equal(health, boss.Health.Normalize);
        }
    }

    [Theory]
    [MemberData(nameof(Bosses))]
    public void Nobody_is_safe_from_a_boss_s_first_stage_on_a_pile_of_pipes(string id)
    {
        var (hero, boss) = Begin(id);
        var pipes = new SceneObject("Pipes") { Position = Maths.Up * 0.8f, Layer = UnitUtils.EnvironmentLayer };
        pipes.Add(new BoxCollider { Size = new Vector3(5f, 1.6f, 1.8f) });
        Runtime.Current.Scenes.Add(pipes);
        hero.Body.Transform!.Position = Maths.Up * 1.6f;

        Assert.True(_arena.PlayUntil(() => hero.Health.Normalize < 1f, 20f));
        Assert.Equal(0, boss.State.HealthStage);
    }

    /// <summary>Whether a skill is the first after an opening. Later in a series the hero may still lie from the blow before it.</summary>
    private static Func<bool> Begins(IUnit boss, IActiveSkill skill)
    {
        var (hasRested, hasBegun) = (false, false);
        return () =>
        {
            hasBegun |= hasRested && skill.IsUsed;
            hasRested = boss.CombatManager.ActiveSkills.RunningSkill is { } running
                ? running.Key.StartsWith(BossDefinition.OpeningKey, StringComparison.Ordinal)
                : hasRested;
            return hasBegun;
        };
    }

    private (IUnit Hero, IUnit Boss) Begin(string id)
    {
        var hero = _arena.SpawnHero();
        _arena.Play(1f);
        hero.State.Attributes.TryRemove(UnitAttributesUtility.JustSpawned);
        var boss = _arena.SpawnEnemy(id, new Vector3(0f, 0f, -6f));
        boss.Body.Transform!.Require<EnemyController>().EnableAI = true;
        _arena.Play(0.1f);
        return (hero, boss);
    }
}
