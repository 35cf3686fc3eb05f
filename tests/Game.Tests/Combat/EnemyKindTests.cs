using System.Numerics;
using Skyline.Ai;
using Skyline.Ai.Series;
using Skyline.Combat.Damage;
using Skyline.Combat.Projectiles;
using Skyline.Combat.Reactions;
using Skyline.Content.Combat;
using Skyline.Content.Combat.Weapons;
using Skyline.Content.Enemies;
using Skyline.Content.Enemies.Bazooka;
using Skyline.Content.Enemies.Bolter;
using Skyline.Content.Enemies.Bosses.Shared;
using Skyline.Content.Enemies.Crusher;
using Skyline.Content.Enemies.Generator;
using Skyline.Content.Enemies.Grappler;
using Skyline.Content.Enemies.Jock;
using Skyline.Content.Enemies.Punk;
using Skyline.Content.Enemies.Shared;
using Skyline.Content.Enemies.Swat;
using Skyline.Content.Enemies.Thrower;
using Skyline.Content.Enemies.Thug;
using Skyline.Engine.Animation;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Skills.Combat;
using Skyline.Skills.Combat.Melee;
using Skyline.Skills.Combat.Rushes;
using Skyline.Skills.Combat.Weapons;
using Skyline.Skills.Framework;
using Skyline.Skills.Traversal.Evading;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Events;

namespace Skyline.Tests.Combat;

/// <summary>Every kind of enemy, with its real skills and its own AI, against a hero in an empty arena.</summary>
public sealed class EnemyKindTests : IDisposable
{
    private const float MinWarning = 0.7f;

    private readonly FightFixture _arena = new();

    public static TheoryData<string> Fighters =>
        [.. EnemyRoster.Create().OfType<EnemyDefinition>().SelectMany(static kind => kind.Appearances).Select(static skin => skin.Name)];

    /// <summary>Bosses show their attacks stage by stage, in <see cref="BossTests"/>.</summary>
    public static TheoryData<string> Gangsters =>
        [.. EnemyRoster.Create().Where(static kind => kind is not BossDefinition).SelectMany(static kind => kind.Appearances)
            .Select(static skin => skin.Name)];

    private static double Now => Runtime.Current.Clock.GameTime;

    public void Dispose()
    {
        _arena.Dispose();
        Assert.Empty(_arena.Errors);
    }

    [Theory]
    [MemberData(nameof(Gangsters))]
    public void Every_attack_reaches_an_idle_hero_and_is_announced_in_time(string kind)
    {
        var hero = SpawnHero();
        var enemy = Spawn(kind, new Vector3(0f, 0f, -7f), withAi: true);
        var (signedSince, unsignedAt, hitters) = (Now, Now, new HashSet<IActiveSkill>());
        var warnings = new List<double>();
        IActiveSkill? announced = null;
        hero.Events.Subscribe<TakeDamageSignal>(signal =>
        {
            var skill = signal.Damage.TemporaryData.Skill!;
            hitters.Add(skill);
            hero.Health.Normalize = 1f;
            if (skill is BotActiveAttackSkill)
            {
                // Each of its blows has a sign of its own.
                warnings.Add(Now - unsignedAt);
            }
            else if (announced is not null)
            {
                warnings.Add(Now - signedSince);
                announced = null;
            }
        });

        var skills = SeriesOf(enemy).Where(series => series.IsAvailable.IsPassed(enemy))
            .Select(series => enemy.CombatManager.ActiveSkills.Get(series.Skills[0].Skill)).ToList();
        foreach (var skill in skills)
        {
            skill.SubscribeOnSetStatus(status => (announced, signedSince) =
                status == SkillStatus.Running && enemy.State.Threat > 0f ? (skill, Now) : (announced, signedSince));
        }

        Assert.True(
            _arena.PlayUntil(() => HasHappened(hitters.IsSupersetOf(skills)), 25f),
            $"Only {string.Join(", ", hitters.Select(s => s.Key))} hit.");
        _arena.PlayUntil(() => HasHappened(enemy.CombatManager.ActiveSkills.RunningSkill is null), 4f);
        Assert.NotEmpty(warnings);
        Assert.All(warnings, warning => Assert.InRange(warning, MinWarning, 4f));

        bool HasHappened(bool condition)
        {
            unsignedAt = enemy.State.Threat > 0f ? unsignedAt : Now;
            return condition;
        }
    }

    [Theory]
    [InlineData("Crusher")]
    [InlineData("City_Baton_Jock")]
    [InlineData("City_ShieldandBaton_Swat")]
    public void A_heavy_announces_his_counterattack(string kind)
    {
        var hero = SpawnHero();
        var enemy = Spawn(kind, new Vector3(0f, 0f, -1.3f));
        for (var taps = 0; taps < 5 && enemy.CombatManager.ActiveSkills.RunningSkill is null or BlockSkill; taps++)
        {
            _arena.Play(0.3f);
            hero.Body.Transform!.Position = enemy.Body.Position + enemy.Body.Forward * 1.3f;
            Hit(hero, enemy, ComboHits.Light(0, 1f, 0), HitPriority.Light);
        }

        AssertSignTurnsRedBeforeHit(enemy, hero);
    }

    [Theory]
    [InlineData("Bolter", 0, 7f)]
    [InlineData("Bolter", 1, 1.5f)]
    [InlineData("Chinatown_Ranged", 0, 7f)]
    public void The_sign_turns_red_before_a_rivet_a_blast_or_a_grenade(string kind, int series, float distance)
    {
        var hero = SpawnHero();
        var enemy = Spawn(kind, new Vector3(0f, 0f, -distance));
        UseFirstSkill(enemy, series);

        AssertSignTurnsRedBeforeHit(enemy, hero);
    }

    [Theory]
    [InlineData("City_Melee_GangRed")]
    [InlineData("City_Melee_GangBlue")]
    [InlineData("City_Melee_PunkRunning")]
    [InlineData("City_Melee_Sporty")]
    [InlineData("City_Baton_Jock")]
    [InlineData("City_Pistol_Bandit")]
    [InlineData("City_Rifle_Bandit")]
    public void Whoever_dodges_when_the_sign_is_red_is_not_hit(string kind)
    {
        foreach (var reaction in new[] { 0.2f, 0.25f })
        {
            var hero = SpawnHero();
            var enemy = Spawn(kind, new Vector3(0f, 0f, -5f), withAi: true);
            var sign = enemy.Body.Transform!.GetInChildren<DangerIndicator>()!.Icons[0];
            Assert.True(_arena.PlayUntil(() => sign.Sprite.Tint == sign.Gradient.Evaluate(1f)), "The sign does not turn red.");
            _arena.Play(reaction);
            hero.Body.Transform!.Forward = Maths.Right;
            hero.CombatManager.ActiveSkills.AllSkills.First(static skill => skill is EvadeSkill).Use(ButtonState.None);
            _arena.PlayUntil(() => enemy.State.Threat == 0f);
            _arena.Play(0.3f);

            Assert.Equal(1f, hero.Health.Normalize);
            enemy.Body.Destroy();
            hero.Body.Destroy();
        }
    }

    [Theory]
    [MemberData(nameof(Fighters))]
    public void Every_skill_ends_cleanly_without_a_target_and_when_it_loses_it(string kind)
    {
        foreach (var hasHero in new[] { false, true })
        {
            var enemy = Spawn(kind, new Vector3(0f, 0f, -5f));
            foreach (var skill in enemy.CombatManager.ActiveSkills.AllSkills.ToList())
            {
                var hero = hasHero ? SpawnHero() : null;
                _arena.Play(0.1f);
                skill.Use(ButtonState.None);
                _arena.Play(0.85f);
                hero?.Body.Destroy();

                Assert.True(_arena.PlayUntil(() => !skill.IsUsed, 6f), skill.Key);
                Assert.Equal(0f, enemy.State.Threat);
                Assert.False(UnitUtils.HasAnyAttribute(enemy, [UnitAttributesUtility.Invulnerable, UnitAttributesUtility.ForceMoving]));
            }

            _arena.Play(3f);
            enemy.Body.Destroy();
        }
    }

    [Theory]
    [InlineData(0f, 8f)]
    [InlineData(20f, 40f)]
    public void A_disarmed_heavy_fetches_his_baton_however_far_it_lies(float distance, float within)
    {
        var hero = SpawnHero();
        var jock = Spawn(JockDefinition.City, new Vector3(0f, 0f, -1.5f), withAi: true);
        _arena.Play(0.1f);

        Hit(hero, jock, ComboHits.Final(0, 1f), HitPriority.Heavy);
        var baton = jock.Weapons.LastDroppedWeapon!;
        Assert.False(jock.Weapons.IsEquipped);
        Assert.True(_arena.PlayUntil(() => UnitUtils.HasAttribute(jock, UnitAttributesUtility.Laying), 2f));
        baton.Object.Position += Maths.Right * distance;

        var (gap, clacks) = (0f, 0);
        jock.Animator.SkinTransform!.Require<Animator>().EventRaised += e => clacks += Equals(e.Argument, WeaponSounds.Reload.Key) ? 1 : 0;
        Assert.True(_arena.PlayUntil(() =>
        {
            gap = baton.IsAlive ? Vector3.Distance(baton.Object.Position, jock.Body.Position) : gap;
            return jock.Weapons.IsEquipped;
        }, within));
        Assert.InRange(gap, 0f, 1f);
        Assert.Equal(1, clacks);
        Assert.False(baton.IsAlive);
    }

    [Fact]
    public void A_disarmed_heavy_fights_on_while_he_cannot_get_to_his_baton()
    {
        var hero = SpawnHero();
        var jock = Spawn(JockDefinition.City, new Vector3(0f, 0f, -1.5f), withAi: true);
        _arena.Play(0.1f);
        Hit(hero, jock, ComboHits.Final(0, 1f), HitPriority.Heavy);
        Assert.True(_arena.PlayUntil(() => UnitUtils.HasAttribute(jock, UnitAttributesUtility.Laying), 2f));
        Place(UnitUtils.EnvironmentLayer, new Vector3(0.5f, 4f, 10f), new Vector3(3f, 2f, 0f));
        jock.Weapons.LastDroppedWeapon!.Object.Position = new Vector3(6f, 0.3f, 0f);

        var (frames, fetching) = (0, 0);
        _arena.PlayUntil(() =>
        {
            frames++;
            fetching += jock.CombatManager.ActiveSkills.RunningSkill is BotWeaponInteractionSkill ? 1 : 0;
            return false;
        }, 30f);
        Assert.InRange((float)fetching / frames, 0.01f, 0.4f);
    }

    [Fact]
    public void A_shield_turns_taps_until_its_bearer_opens_it_to_strike_back()
    {
        var hero = SpawnHero();
        var swat = Spawn(SwatDefinition.Id, new Vector3(0f, 0f, 1.3f));
        _arena.Play(0.1f);

        foreach (var answer in new[] { nameof(BlockSkill), nameof(BlockSkill), nameof(BotActiveAttackSkill) })
        {
            Hit(hero, swat, ComboHits.Final(0, 10f), HitPriority.Light);
            Assert.Equal(1f, swat.Health.Normalize);
            Assert.Equal(answer, swat.CombatManager.ActiveSkills.RunningSkill?.TypeName);
            _arena.Play(0.3f);
        }

        Hit(hero, swat, ComboHits.Light(0, 10f, 0), HitPriority.Light);
        Assert.True(swat.Health.Normalize < 1f);
        Assert.True(swat.CombatManager.ActiveSkills.HasRunningSkill);
    }

    [Fact]
    public void The_push_of_a_dodge_does_not_cut_a_heavys_attack_and_is_turned_by_a_shield()
    {
        var hero = SpawnHero();
        var (jock, swat) = (Spawn(JockDefinition.City, new Vector3(0f, 0f, 1.3f)), Spawn(SwatDefinition.Id, new Vector3(0f, 0f, -1.3f)));
        _arena.Play(0.1f);
        var smash = jock.CombatManager.ActiveSkills.AllSkills.First(static skill => skill is BotActiveAttackSkill);
        smash.Use(ButtonState.None);

        foreach (var enemy in new[] { jock, swat })
        {
            hero.Body.Transform!.Position = Vector3.Zero;
            hero.Body.Forward = enemy.Body.Position.Normalized();
            hero.CombatManager.ActiveSkills.AllSkills.First(static skill => skill is EvadeSkill).Use(ButtonState.None);
            _arena.Play(0.1f);
            hero.CombatManager.InterruptAll();
        }

        Assert.True(jock.Health.Normalize < 1f && smash.IsUsed);
        Assert.Equal(1f, swat.Health.Normalize);
    }

    [Fact]
    public void A_heavy_hit_gets_past_a_shield_but_does_not_fell_a_brute()
    {
        var hero = SpawnHero();
        var (swat, crusher) = (Spawn(SwatDefinition.Id, new Vector3(0f, 0f, 2f)), Spawn(CrusherDefinition.Id, new Vector3(3f, 0f, 0f)));
        _arena.Play(0.1f);

        Hit(hero, swat, ComboHits.Final(0, 10f), HitPriority.Heavy);
        Hit(hero, crusher, ComboHits.Final(0, 10f), HitPriority.Heavy);

        Assert.True(swat.Health.Normalize < 1f && crusher.Health.Normalize < 1f);
        Assert.IsType<HitReaction>(Assert.Single(crusher.CombatManager.ReactionManager.ActiveReactions));
        Assert.True(_arena.PlayUntil(() => UnitUtils.HasAttribute(swat, UnitAttributesUtility.Laying), 2f));
        Assert.True(swat.Weapons.IsEquipped);
    }

    [Theory]
    [InlineData("City_ShieldandBaton_Swat")]
    [InlineData("Crusher")]
    public void A_defence_protects_nobody_but_its_owner(string defender)
    {
        var hero = SpawnHero();
        IUnit[] victims = [Spawn(defender, new Vector3(-1f, 0f, 1.3f)), Spawn(ThugDefinition.Red, new Vector3(1f, 0f, 1.3f))];
        _arena.Play(0.1f);

        var blow = ComboHits.Final(0, 10f);
        blow.TemporaryData.Inflictor = hero;
        hero.CombatManager.SendDamage(blow, victims);

        Assert.True(victims[1].Health.Normalize < 1f);
        Assert.IsType<KnockdownReaction>(Assert.Single(victims[1].CombatManager.ReactionManager.ActiveReactions));
    }

    [Fact]
    public void A_leap_at_a_jumping_hero_ends_on_the_ground()
    {
        var hero = SpawnHero();
        var crusher = Spawn(CrusherDefinition.Id, new Vector3(0f, 0f, -7f));
        var leap = UseFirstSkill(crusher);
        Assert.True(_arena.PlayUntil(
            () =>
            {
                hero.Body.Transform!.Position = Maths.Up * 3f;
                return !leap.IsUsed;
            },
            6f));

        Assert.Equal(0f, crusher.Body.Position.Y, 0.01f);
        Assert.InRange(crusher.Body.Position.Flat().Length(), 0f, 1f);
        Assert.False(crusher.CombatManager.ReactionManager.HasActive);
    }

    [Fact]
    public void A_charge_ends_where_the_ground_does()
    {
        var hero = SpawnHero();
        hero.Body.Transform!.Position = new Vector3(0f, 0f, 98f);
        var jock = Spawn(JockDefinition.City, new Vector3(0f, 0f, 95f));
        _arena.Play(0.1f);
        var charge = jock.CombatManager.ActiveSkills.AllSkills.First(static skill => skill is RageRunFromTokenSkill);
        charge.Use(ButtonState.None);
        Assert.True(_arena.PlayUntil(() => !charge.IsUsed, 6f));

        Assert.InRange(jock.Body.Position.Z, 96f, 100f);
        Assert.Equal(0f, jock.Body.Position.Y, 0.01f);
    }

    [Fact]
    public void A_charge_comes_down_from_a_step_and_stays_down_past_a_bench()
    {
        SpawnHero();
        Place(UnitUtils.EnvironmentLayer, new Vector3(2f, 0.6f, 2f), new Vector3(0f, 0.3f, -8f));
        Place(UnitUtils.EnvironmentDecorLayer, new Vector3(1.9f, 0.5f, 0.5f), new Vector3(0f, 0.25f, -4f));
        var jock = Spawn(JockDefinition.City, new Vector3(0f, 0.6f, -8f));
        _arena.Play(0.1f);
        var charge = jock.CombatManager.ActiveSkills.AllSkills.First(static skill => skill is RageRunFromTokenSkill);
        charge.Use(ButtonState.None);
        var highest = 0f;
        Assert.True(_arena.PlayUntil(
            () =>
            {
                highest = jock.Body.Position.Z > -6.9f ? MathF.Max(highest, jock.Body.Position.Y) : highest;
                return !charge.IsUsed;
            },
            6f));

        Assert.InRange(jock.Body.Position.Z, 2f, 4f);
        Assert.Equal(0f, highest, 0.01f);
    }

    [Theory]
    [InlineData(6f, false)]
    [InlineData(12f, true)]
    [InlineData(20f, false)]
    public void A_rocket_lands_on_the_marker_that_announced_it(float distance, bool leaves)
    {
        var hero = SpawnHero();
        UseFirstSkill(Spawn(BazookaDefinition.Id, new Vector3(0f, 0f, -distance)));
        Assert.True(_arena.PlayUntil(() => Runtime.Current.Scenes.Find<LandingIndicator>() is { Shadow.IsActive: true }, 2f));

        var (marker, rocket, shownAt) = (Runtime.Current.Scenes.Find<LandingIndicator>()!, Runtime.Current.Scenes.Find<Projectile>()!, Now);
        var (spot, last) = (marker.Object.Position, Vector3.Zero);
        hero.Body.Transform!.Position = leaves ? spot.Flat() + Maths.Right * (Projectiles.RocketBlast + 1f) : Vector3.Zero;
        Assert.True(_arena.PlayUntil(() => !rocket.IsRunning || (last = rocket.Object.Position) == Vector3.Zero, 4f));
        _arena.Play(0.05f);

        Assert.InRange(Now - shownAt, MinWarning, 3f);
        Assert.InRange(Vector3.Distance(last, spot), 0f, 0.8f);
        Assert.Equal(leaves, hero.Health.Normalize == 1f);
        Assert.False(marker.IsRunning);
    }

    [Theory]
    [InlineData(-0.3f, true)]
    [InlineData(0.1f, false)]
    public void A_grenade_hurts_whoever_stays_within_its_marker(float beyondEdge, bool isHit)
    {
        var hero = SpawnHero();
        UseFirstSkill(Spawn(ThrowerDefinition.Id, new Vector3(0f, 0f, -8f)));
        Assert.True(_arena.PlayUntil(() => Runtime.Current.Scenes.Find<ThrowMarker>() is { Marker.IsActive: true }, 2f));

        var (marker, shownAt) = (Runtime.Current.Scenes.Find<ThrowMarker>()!.Marker, Now);
        hero.Body.Transform!.Position = marker.Position + Maths.Right * (marker.LocalScale.X + beyondEdge);
        Assert.True(_arena.PlayUntil(() => !marker.IsAlive, 3f));

        Assert.InRange(Now - shownAt, MinWarning, 3f);
        Assert.Equal(isHit, hero.Health.Normalize < 1f);
    }

    [Theory]
    [InlineData("City_Pistol_Bandit", 0.1f, true)]
    [InlineData("City_Pistol_Bandit", 0.6f, false)]
    [InlineData("City_Rifle_Bandit", 0.6f, false)]
    [InlineData("City_Melee_Sporty", 0.4f, true)]
    [InlineData("City_Melee_Sporty", 1f, false)]
    public void A_dodge_foils_an_aim_or_a_pounce_unless_it_comes_too_early(string kind, float dodgeAt, bool isHit)
    {
        var hero = SpawnHero();
        var skill = UseFirstSkill(Spawn(kind, new Vector3(0f, 0f, -6f)));
        _arena.Play(dodgeAt);
        hero.State.Attributes.TryApply(UnitAttributesUtility.Evading);
        _arena.Play(0.1f);
        hero.State.Attributes.TryRemove(UnitAttributesUtility.Evading);

        Assert.True(_arena.PlayUntil(() => !skill.IsUsed, 5f));
        _arena.Play(0.3f);
        Assert.Equal(isHit, hero.Health.Normalize < 1f);
        Assert.True(_arena.PlayUntil(() => hero.CanUseSkill, 3f));
    }

    [Fact]
    public void A_grappler_hurts_whom_he_has_pinned_with_every_blow_and_then_lets_him_get_up()
    {
        var (hero, hits) = (SpawnHero(), new List<int>());
        hero.Events.Subscribe<SubtractHealthSignal>(signal => hits.Add(signal.Health));
        var pounce = UseFirstSkill(Spawn(GrapplerDefinition.Id, new Vector3(0f, 0f, -5f)));

        Assert.True(_arena.PlayUntil(() => !pounce.IsUsed, 5f));
        Assert.Equal([7, 5, 5, 7], hits);
        Assert.True(_arena.PlayUntil(() => hero.CanUseSkill, 3f));
    }

    [Fact]
    public void A_grappler_stays_on_whom_he_has_caught_in_a_leap()
    {
        var (hero, gaps) = (SpawnHero(), new List<float>());
        var grappler = Spawn(GrapplerDefinition.Id, new Vector3(0f, 0f, -5f));
        hero.Events.Subscribe<SubtractHealthSignal>(_ => gaps.Add(Vector3.Distance(hero.Body.Position, grappler.Body.Position)));
        var pounce = UseFirstSkill(grappler);
        Assert.True(_arena.PlayUntil(
            () =>
            {
                hero.Body.Transform!.Position = Maths.Up * 20f;
                hero.Body.Velocity = new Vector3(7f, 9f, 0f);
                return gaps.Count > 0;
            },
            5f));

        Assert.True(_arena.PlayUntil(() => !pounce.IsUsed, 5f));
        Assert.Equal(4, gaps.Count);
        Assert.All(gaps, static gap => Assert.InRange(gap, 0f, 1.2f));
    }

    [Fact]
    public void A_grappler_strikes_nobody_who_is_carried_off_from_under_him()
    {
        var (hero, hits) = (SpawnHero(), 0);
        hero.Events.Subscribe<SubtractHealthSignal>(_ => hits++);
        var pounce = UseFirstSkill(Spawn(GrapplerDefinition.Id, new Vector3(0f, 0f, -5f)));
        Assert.True(_arena.PlayUntil(() => hits > 0, 5f));

        Assert.True(_arena.PlayUntil(
            () =>
            {
                hero.Body.Transform!.Position = Maths.Up * 8f;
                return !pounce.IsUsed;
            },
            5f));
        Assert.Equal(1, hits);
    }

    [Theory]
    [InlineData(0f, true, true)]
    [InlineData(2.8f, true, true)]
    [InlineData(1.5f, false, true)]
    [InlineData(2.8f, false, false)]
    [InlineData(19f, false, false)]
    public void A_rush_hits_whoever_stands_on_a_van_but_nobody_who_has_leapt_over_the_punk(float height, bool stands, bool isHit)
    {
        var hero = SpawnHero();
        var rush = UseFirstSkill(Spawn(PunkDefinition.Id, new Vector3(0f, 0f, -5f)));
        Place(UnitUtils.EnvironmentLayer, new Vector3(1.9f, 0.2f, 1.9f), Maths.Up * (stands ? height - 0.1f : -0.1f));
        hero.Body.Transform!.Position = Maths.Up * height;
        Assert.True(_arena.PlayUntil(
            () =>
            {
                if (!stands)
                {
                    hero.Body.Transform!.Position = Maths.Up * height;
                }

                return !rush.IsUsed;
            },
            5f));

        Assert.Equal(isHit, hero.Health.Normalize < 1f);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_hurt_bolter_runs_up_and_blows_himself_up(bool isKnockedDown)
    {
        var hero = SpawnHero();
        var bolter = Spawn(BolterDefinition.Id, new Vector3(0f, 0f, -7f), withAi: true);
        _arena.Play(6f);
        Assert.Equal(1f, bolter.Health.Normalize);

        var half = bolter.Health.MaxHp / 2f;
        Hit(hero, bolter, isKnockedDown ? ComboHits.Final(0, half) : ComboHits.Light(0, half, 0), HitPriority.Light);
        Assert.True(_arena.PlayUntil(() => bolter.Animator.SelectedSkin!.Overlays.Count == 1, 4f));
        Assert.True(_arena.PlayUntil(() => UnitUtils.HasAttribute(bolter, UnitAttributesUtility.Dead), 12f));
        Assert.IsType<SplashSkill>(hero.Stats.LastHit.Damage!.TemporaryData.Skill);
    }

    [Fact]
    public void A_generator_shields_those_in_range_until_it_is_broken()
    {
        var hero = SpawnHero();
        var generator = Spawn(GeneratorDefinition.Id, new Vector3(0f, 0f, -4f), withAi: true);
        var (near, far) = (Spawn(ThugDefinition.Red, new Vector3(3f, 0f, 0f)), Spawn(ThugDefinition.Red, new Vector3(30f, 0f, 0f)));
        _arena.Play(1.5f);
        Assert.Equal([30f, 0f, 0f], new[] { near, far, generator }.Select(unit => unit.State.AbsorbHealth.Value));
        Assert.Equal(1, VisibleLinks());

        Hit(hero, near, ComboHits.Light(0, 31f, 0), HitPriority.Light);
        _arena.Play(1f);
        Assert.Equal((0f, 0), (near.State.AbsorbHealth.Value, VisibleLinks()));
        Assert.True(_arena.PlayUntil(() => near.State.AbsorbHealth.Value == 30f, 5f));

        Hit(hero, generator, ComboHits.Final(0, 10f), HitPriority.Heavy);
        _arena.Play(1f);
        Assert.Equal(new Vector3(0f, 0f, -4f), generator.Body.Position);

        Hit(hero, generator, ComboHits.Final(0, 500f), HitPriority.Light);
        _arena.Play(1f);
        Assert.True(UnitUtils.HasAttribute(generator, UnitAttributesUtility.Dead));
        Assert.Equal((0f, 0), (near.State.AbsorbHealth.Value, VisibleLinks()));
        Assert.Empty(near.Animator.SelectedSkin!.Overlays);
    }

    private static int VisibleLinks() =>
        Runtime.Current.Scenes.FindAll<Line>().Count(static line => line.Object.Name == "Link" && line.Points.Count > 0);

    private static List<SkillsSeriesConfig> SeriesOf(IUnit enemy) => enemy.Stats.Preset!.BehaviourConfig!.Series;

    private static void Hit(IUnit attacker, IUnit victim, DamageObject damage, int priority)
    {
        damage.TemporaryData.Inflictor = attacker;
        damage.TemporaryData.Priority = priority;
        victim.CombatManager.TakeHit(damage);
    }

    private void AssertSignTurnsRedBeforeHit(IUnit enemy, IUnit hero)
    {
        var began = Now;
        Assert.True(enemy.State.Threat > 0f, "There is no sign.");
        Assert.True(_arena.PlayUntil(() => enemy.State.Threat > 0.9f, 2f), "The sign does not turn red.");
        Assert.Equal(1f, hero.Health.Normalize);
        Assert.True(_arena.PlayUntil(() => hero.Health.Normalize < 1f, 2f), "The attack misses.");
        Assert.InRange(Now - began, MinWarning, 3f);
    }

    private static void Place(int layer, Vector3 size, Vector3 center) =>
        Runtime.Current.Scenes.Add(new SceneObject("Block") { Position = center, Layer = layer }).Add(new BoxCollider { Size = size });

    private IActiveSkill UseFirstSkill(IUnit enemy, int series = 0)
    {
        _arena.Play(0.1f);
        return enemy.CombatManager.ActiveSkills.Use(SeriesOf(enemy)[series].Skills[0].Skill);
    }

    private IUnit SpawnHero()
    {
        var hero = _arena.SpawnHero();
        _arena.PlayUntil(() => hero.CanUseSkill);
        _arena.Play(0.5f);
        hero.State.Attributes.TryRemove(UnitAttributesUtility.JustSpawned);
        return hero;
    }

    private IUnit Spawn(string kind, Vector3 position, bool withAi = false)
    {
        var enemy = _arena.SpawnEnemy(kind, position);
        enemy.Body.Transform!.Require<EnemyController>().EnableAI = withAi;
        return enemy;
    }
}
