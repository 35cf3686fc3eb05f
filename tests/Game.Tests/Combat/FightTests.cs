using System.Numerics;
using Skyline.Ai;
using Skyline.Combat.Counters;
using Skyline.Combat.Damage;
using Skyline.Combat.Handlers;
using Skyline.Combat.Handlers.Modificators;
using Skyline.Combat.Life;
using Skyline.Combat.Reactions;
using Skyline.Combat.Senders;
using Skyline.Combat.Senders.Modificators;
using Skyline.Configuration;
using Skyline.Content.Combat;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Missions.Flow;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.TestSupport;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Conditions;
using Skyline.Units.Events;
using Skyline.Units.Player;
using Skyline.Units.Stats;

namespace Skyline.Tests.Combat;

public sealed class FightTests : IDisposable
{
    private const string Thug = "City_Melee_GangRed";
    private const string Gunman = "City_Pistol_Bandit";
    private const string Heavy = "City_Baton_Jock";

    private readonly FightFixture _stage = new();

    private static LaunchUpReactionData Launch => new()
    {
        HitInfo = new AnimatorTriggerInfo("KnockDown_Up"),
        HeightCurveData = new AnimatedCurveData { Curve = Curve.Linear((0f, 0f), (1f, 1f)), ValueScaler = 4f },
    };

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void Every_reaction_runs_its_course_and_leaves_the_unit_as_it_was()
    {
        var hero = _stage.SpawnHero();
        var enemy = _stage.SpawnEnemy(Thug, new Vector3(0f, 0f, 2f));
        _stage.Play(0.5f);
        var before = $"{enemy.State.Attributes}";
        var told = "";
        enemy.CombatManager.ReactionManager.ReactionSwitchState += (reaction, status) => told += $" {reaction.GetType().Name} {status}";
        foreach (var reaction in AllReactions.Make())
        {
            told = "";
            enemy.CombatManager.TakeHit(Damage(hero, 0f, AllReactions.InFull(reaction)));
            Assert.StartsWith($" {reaction.ReactionType.Name} Running", told);
            Assert.True(_stage.PlayUntil(() => !enemy.CombatManager.ReactionManager.HasActive), told);
            Assert.Contains($" {reaction.ReactionType.Name} Success", told);
            Assert.DoesNotContain("Failed", told);
            _stage.Play(0.1f);
            Assert.Equal(before, $"{enemy.State.Attributes}");
            Assert.Equal(0f, enemy.Body.Position.Y, 0.02f);
            Assert.True(enemy.CanMove, told);
        }

        Assert.Empty(_stage.Errors);
    }

    [Fact]
    public void A_reaction_queue_plays_in_order_until_a_hit_interrupts_it()
    {
        var hero = _stage.SpawnHero();
        var enemy = _stage.SpawnEnemy(Thug, new Vector3(0f, 0f, 2f));
        _stage.Play(0.1f);
        var reactions = enemy.CombatManager.ReactionManager;
        enemy.CombatManager.TakeHit(Damage(
            hero, 0f, new WaitForSecondsReactionData { Duration = 0.3f },
            new StunnReactionData { RecoveryDuration = 2f }, new KnockdownReactionData()));
        Assert.Equal(["StunnReaction", "KnockdownReaction"], reactions.StoredSequence.Select(static reaction => reaction.GetType().Name));
        _stage.Play(0.5f);
        Assert.True(enemy.State.Attributes.Has(UnitAttributesUtility.Stunned));

        enemy.CombatManager.TakeHit(Damage(hero, 0f, new HitReactionData()));
        Assert.Equal(["HitReaction"], reactions.ActiveReactions.Select(static reaction => reaction.GetType().Name));
        Assert.Empty(reactions.StoredSequence);
        Assert.False(enemy.State.Attributes.Has(UnitAttributesUtility.Stunned));
    }

    [Fact]
    public void Every_reaction_is_registered_and_can_be_interrupted_by_a_start_listener()
    {
        Assert.Equal(
            UnitReactionsUtility.ReactionDataTypes.ToHashSet(),
            typeof(UnitReactionData).Assembly.GetTypes().Where(static type => type.IsSubclassOf(typeof(UnitReactionData))).ToHashSet());
        var hero = _stage.SpawnHero();
        var enemy = _stage.SpawnEnemy(Thug, new Vector3(0f, 0f, 2f));
        _stage.Play(0.1f);
        var before = $"{enemy.State.Attributes}";
        var reactions = enemy.CombatManager.ReactionManager;
        reactions.GetReaction<WebDisableReaction>().Interrupt();
        reactions.ReactionSwitchState += (_, status) =>
        {
            if (status == SkillStatus.Running)
            {
                reactions.InterruptAll();
            }
        };
        foreach (var reaction in AllReactions.Make())
        {
            reaction.TemporaryAttributes.Add(UnitAttributesUtility.Waiting);
            enemy.CombatManager.TakeHit(Damage(hero, 0f, reaction));
            _stage.Play(0.1f);
            Assert.Equal((reaction.Name, before, false), (reaction.Name, $"{enemy.State.Attributes}", reactions.HasActive));
        }

        Assert.Empty(_stage.Errors);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_reaction_that_begins_anew_while_it_ends_runs_its_whole_course(bool isBrokenOff)
    {
        var hero = _stage.SpawnHero();
        var enemy = _stage.SpawnEnemy(Thug, new Vector3(0f, 0f, 2f));
        var (attributes, reactions) = (enemy.State.Attributes, enemy.CombatManager.ReactionManager);
        Stun();
        attributes.OnAttributesChanged += StunAgain;
        if (isBrokenOff)
        {
            reactions.InterruptAll();
        }

        _stage.Play(isBrokenOff ? 0.3f : 0.8f);
        Assert.True(reactions.HasActive && attributes.Has(UnitAttributesUtility.Stunned));
        _stage.Play(0.4f);
        Assert.False(reactions.HasActive || attributes.Has(UnitAttributesUtility.Stunned));

        void Stun() => enemy.CombatManager.TakeHit(Damage(hero, 0f, new StunnReactionData { RecoveryDuration = 0.5f }));

        void StunAgain()
        {
            if (!attributes.Has(UnitAttributesUtility.Stunned))
            {
                attributes.OnAttributesChanged -= StunAgain;
                Stun();
            }
        }
    }

    [Fact]
    public void No_model_stays_lying_when_its_reaction_is_interrupted()
    {
        var hero = _stage.SpawnHero();
        var enemy = _stage.SpawnEnemy(Thug, new Vector3(0f, 0f, 2f));
        foreach (var reaction in AllReactions.Make())
        {
            hero.CombatManager.TakeHit(Damage(enemy, 0f, AllReactions.InFull(reaction)));
            _stage.Play(0.15f);
            hero.CombatManager.InterruptAll();
            _stage.Play(3f);
            Assert.True(hero.Animator.GetBone(HumanBone.Head)!.Position.Y > 0.7f, reaction.Name);
        }
    }

    [Fact]
    public void A_flinch_that_keeps_its_distance_drives_the_victim_back_along_the_ground()
    {
        var hero = _stage.SpawnHero();
        var (pushed, other) = (_stage.SpawnEnemy(Thug, Vector3.UnitZ), _stage.SpawnEnemy(Thug, -Vector3.UnitZ));
        _stage.Play(0.1f);
        pushed.CombatManager.TakeHit(Damage(hero, 0f, new HitReactionData { DisableControlDistance = false }));
        other.CombatManager.TakeHit(Damage(hero, 0f, new HitReactionData()));
        _stage.Play(1.5f);
        Assert.InRange(pushed.Body.Position.Z - MathF.Abs(other.Body.Position.Z), 1f, 2f);
        Assert.Equal(0f, pushed.Body.Position.Y, 0.02f);
    }

    [Fact]
    public void A_hit_that_pulls_draws_its_victim_to_arms_length()
    {
        var hero = _stage.SpawnHero();
        var enemy = _stage.SpawnEnemy(Thug, Vector3.UnitZ * 4f);
        _stage.Play(0.1f);
        var hit = Damage(hero, 0f);
        hit.Data.Attributes.Add(DamageAttributesUtility.PullToSource);
        enemy.CombatManager.TakeHit(hit);
        _stage.Play(1.5f);
        Assert.InRange(enemy.Body.Position.Z, 1f, 2.2f);
        Assert.Equal(0f, enemy.Body.Position.Y, 0.02f);
    }

    [Fact]
    public void The_first_matching_counter_replaces_the_reactions_unless_pierced()
    {
        _stage.Get<IConfigProviderService>().Get<CounterReactionsConfig>()!.CounterReactions.AddRange(Rule("Block"), Rule("Parry"));
        var hero = _stage.SpawnHero();
        var enemy = _stage.SpawnEnemy(Thug, new Vector3(0f, 0f, 2f));
        enemy.CombatManager.CounterReactions.Add(new UnitCounterReactionConfig
        {
            CounterReaction = new CounterReactionType("BLOCK"), Reactions = [new WaitForSecondsReactionData { Duration = 1f }],
        });
        var answers = new List<string>();
        enemy.Events.Subscribe<StartCounterReactionSignal>(signal => answers.Add(signal.ReactionType.Name));
        var hit = Damage(hero, 1f, new KnockdownReactionData());
        enemy.CombatManager.TakeHit(hit);
        Assert.IsType<WaitForSecondsReaction>(Assert.Single(enemy.CombatManager.ReactionManager.ActiveReactions));

        hit.Data.Attributes.Add(DamageAttributesUtility.Ranged);
        enemy.CombatManager.TakeHit(hit);
        Assert.IsType<KnockdownReaction>(Assert.Single(enemy.CombatManager.ReactionManager.ActiveReactions));
        Assert.Equal(["Block"], answers);

        static CounterReactionConfig Rule(string name) => new()
        {
            CounterReaction = new CounterReactionType(name),
            Condition = new CounterReactionLaunchCondition
            {
                AllowedUnitAttributesCondition = new UnitAndCondition(),
                TriggerDamageCondition = new DamageAttributesAndCondition(),
                PiercingDamageCondition = new DamageAttributeCondition { Attribute = DamageAttributesUtility.Ranged },
            },
        };
    }

    [Fact]
    public void A_dropped_weapon_is_no_ground()
    {
        var hero = _stage.SpawnHero();
        var enemy = _stage.SpawnEnemy(Heavy, new Vector3(0f, 4f, 2f));
        enemy.Weapons.DropCurrentWeapon(destroy: false, Vector3.Zero, startTriggers: false)!.Object.Position = new(0f, 0.1f, 2.2f);
        _stage.Play(0.05f);

        enemy.CombatManager.TakeHit(Damage(hero, 0f, new TweenFallDownReactionData { FallDuration = 0.3f }));
        Assert.True(_stage.PlayUntil(() => !enemy.CombatManager.ReactionManager.HasActive));

        Assert.Equal(0f, enemy.Body.Position.Y, 0.02f);
        Assert.Equal(0f, enemy.Shadow.Object.Position.Y, 0.05f);
    }

    [Fact]
    public void Modifiers_apply_in_order_and_leave_the_damage_template_unchanged()
    {
        var configs = _stage.Get<IConfigProviderService>();
        var isRanged = new DamageAttributeCondition { Attribute = DamageAttributesUtility.Ranged };
        var stun = new StunnReactionData { RecoveryDuration = 1f };
        var senders = configs.Get<UnitDamageSendersConfig>()!;
        senders.PlayerHandlers.RemoveAll(static step => step.SenderName == nameof(CritDamageSender));
        senders.PlayerHandlers.Add(new DamageSenderSelector(nameof(DebugDamageSender)));
        senders.AttributeConfigs.Add(new UnitToDamageAttributeConfig(new UnitAndCondition(), DamageAttributesUtility.Ranged));
        senders.ModificationConfigs.Add(new ModificationConfig
        {
            Condition = new UnitAndCondition(),
            DamageAttribute = isRanged,
            Modificators =
            [
                new BannedTechniqueModificator { Reactions = [stun] },
                new StunDurationModificator { StatScaler = "Stun" },
                new IncreaseDamageModificator { IncreaseState = "More" },
            ],
        });
        configs.Get<UnitDamageHandlersConfig>()!.Handlers.Insert(1, new AttackModificationHandlerBuilder
        {
            AllowedUnitAttributesCondition = new UnitAndCondition(),
            TriggerDamageCondition = isRanged,
            Modificators =
            [
                new DamageValueAttackModificatorData { ExpressionMultiplication = 0.5f },
                new StunDurationAttackModificatorData { StunExpressionMultiplication = 0.5f },
            ],
        });
        var hero = _stage.SpawnHero();
        var enemy = _stage.SpawnEnemy(Thug, new Vector3(0f, 0f, 2f));
        (string Name, float Value)[] stats =
        [
            ("Stun", 3f), ("More", 7f), (StatsUtility.BASE_DAMAGE_MULTIPLIER, 3f),
            (StatsUtility.VAMPIRISM_CHANCE, 100f), (StatsUtility.VAMPIRISM_VALUE, 0.25f),
        ];
        hero.Stats.AddFirstModificator(
            new UpdateStatsDecorator([.. stats.Select(static stat => new StatOperationModel(stat.Name, stat.Value, StatOperation.Plus))]));
        hero.State.SetHealth(1);

        hero.CombatManager.SendDamage(Damage(hero, 10f), [enemy]);
        Assert.Equal((10f, 18f), (hero.Health.CurrentHp, enemy.Health.MaxHp - enemy.Health.CurrentHp));
        var sent = hero.Body.Transform!.Require<DamageViewUtility>().LastAttack!;
        var taken = enemy.Stats.LastHit.Damage!;
        Assert.Equal([1f, 3f, 1.5f], new[] { stun, sent.Reactions.Reactions[0], taken.Reactions.Reactions[0] }
            .Select(static reaction => Assert.IsType<StunnReactionData>(reaction).RecoveryDuration));

        hero.State.SetHealth(0);
        hero.State.Attributes.TryApply(UnitAttributesUtility.Dying);
        hero.CombatManager.SendDamage(Damage(hero, 10f), [enemy]);
        Assert.Equal(0f, hero.Health.CurrentHp);
    }

    [Fact]
    public void Whoever_is_knocked_up_again_in_the_air_flies_as_high_as_the_first_time()
    {
        var hero = _stage.SpawnHero();
        var enemy = _stage.SpawnEnemy(Thug, new Vector3(0f, 0f, 2f));
        _stage.Play(0.1f);
        var first = Rise();
        _stage.PlayUntil(() => !enemy.CombatManager.ReactionManager.HasActive);
        enemy.CombatManager.TakeHit(Damage(hero, 0f, new KnockdownReactionData()));
        _stage.Play(0.25f);
        Assert.Equal(first, Rise(), 0.1f);

        float Rise()
        {
            var start = enemy.Body.Position.Y;
            enemy.CombatManager.TakeHit(Damage(hero, 0f, new KnockdownReactionData()));
            Assert.True(_stage.PlayUntil(() => enemy.State.Attributes.Has(UnitAttributesUtility.FlyingDown)));
            return enemy.Body.Position.Y - start;
        }
    }

    [Fact]
    public void Whoever_is_hit_on_the_ground_is_hurt_and_stays_down()
    {
        var hero = _stage.SpawnHero();
        var enemy = _stage.SpawnEnemy(Thug, new Vector3(0f, 0f, 2f));
        enemy.CombatManager.TakeHit(Damage(hero, 0f, new GroundHitReactionData()));
        _stage.Play(0.5f);
        enemy.CombatManager.TakeHit(Damage(hero, 5f, new HitReactionData()));
        _stage.Play(0.2f);
        Assert.Equal(enemy.Health.MaxHp - 5f, enemy.Health.CurrentHp);
        Assert.True(enemy.State.Attributes.Has(UnitAttributesUtility.Laying));
    }

    [Fact]
    public void A_felled_hero_is_safe_until_he_stands()
    {
        var hero = _stage.SpawnHero();
        var enemy = _stage.SpawnEnemy(Thug, new Vector3(0f, 0f, 2f));
        hero.CombatManager.TakeHit(Damage(enemy, 5f, new KnockdownReactionData()));
        Assert.True(_stage.PlayUntil(() => hero.State.Attributes.Has(UnitAttributesUtility.Laying)));
        var health = hero.Health.CurrentHp;
        while (!hero.CanMove)
        {
            hero.CombatManager.TakeHit(Damage(enemy, 5f, new KnockdownReactionData()));
            Assert.Equal(health, hero.Health.CurrentHp);
            _stage.Play(0.1f);
        }

        hero.CombatManager.TakeHit(Damage(enemy, 5f, new KnockdownReactionData()));
        Assert.Equal(health - 5f, hero.Health.CurrentHp);
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(1, true)]
    public void A_hit_either_leaves_a_skill_running_or_knocks_down(int priority, bool fells)
    {
        var hero = _stage.SpawnHero();
        var enemy = _stage.SpawnEnemy(Thug, new Vector3(0f, 0f, 9f));
        _stage.Play(0.1f);
        enemy.CombatManager.ActiveSkills.AllSkills[0].Use(ButtonState.None);
        var hit = Damage(hero, 5f, new KnockdownReactionData());
        hit.TemporaryData.Priority = priority;
        enemy.CombatManager.TakeHit(hit);
        Assert.Equal(enemy.Health.MaxHp - 5f, enemy.Health.CurrentHp);
        Assert.Equal((fells, !fells), (enemy.CombatManager.ReactionManager.HasActive, enemy.CombatManager.ActiveSkills.HasRunningSkill));
    }

    [Fact]
    public void Health_changed_is_raised_at_start_and_once_per_frame()
    {
        var told = new List<float>();
        HealthSystem.OnHealthChanged += (share, _) => told.Add(share);
        var health = _stage.SpawnEnemy(Thug, Vector3.Zero).Health;
        health.Init(100);
        _stage.Play(0.1f);
        health.Subtract(10);
        health.Subtract(15);
        _stage.Play(0.1f);
        Assert.Equal([1f, 0.75f], told);
    }

    [Fact]
    public void No_point_of_health_is_lost_when_it_is_kept_as_a_share()
    {
        var health = _stage.SpawnHero().Health;
        for (var limit = 50; limit < 900; limit += 7)
        {
            health.Init(limit);
            for (var points = 0; points <= limit; points++)
            {
                health.Normalize = (float)points / limit;
                Assert.Equal(points, health.CurrentHp);
            }
        }
    }

    [Fact]
    public void Enemies_are_listed_once_as_they_come_die_and_go()
    {
        var hero = _stage.SpawnHero();
        var provider = _stage.Get<IActiveEnemyProvider>();
        var (first, second) = (_stage.SpawnEnemy(Thug, Vector3.UnitX), _stage.SpawnEnemy(Thug, -Vector3.UnitX));
        first.CombatManager.TakeHit(Damage(hero, 5000f));
        foreach (var enemy in new[] { second, first })
        {
            enemy.Body.Transform!.IsActive = false;
            enemy.Body.Transform!.IsActive = true;
        }

        Assert.Equal([second], provider.AliveEnemies);
        Assert.Equal([first, second], provider.AllEnemies);
        Assert.Equal([second, first], _stage.Get<IEnemyGroupService>().Get(new EnemyGroupId("Test")));
        Assert.Empty(_stage.Get<IEnemyGroupService>().Get(new EnemyGroupId("Other")));

        second.Body.Transform!.IsActive = false;
        second.Body.Destroy();
        _stage.Play(0.1f);
        Assert.Equal([first], provider.AllEnemies);
    }

    [Fact]
    public void An_attack_hits_units_in_front_of_the_hero()
    {
        var hero = _stage.SpawnHero();
        var near = _stage.SpawnEnemy(Thug, new Vector3(0f, 0f, 1.2f));
        var behind = _stage.SpawnEnemy(Thug, new Vector3(0f, 0f, -1.2f));
        _stage.Play(0.1f);
        Assert.Equal([near], hero.CombatManager.TrySendDamage(ComboHits.Light(0, 10f, 0)));
        Assert.True(near.Health.CurrentHp < near.Health.MaxHp);
        Assert.Equal(behind.Health.MaxHp, behind.Health.CurrentHp);
        Assert.True(near.State.Attributes.Has(UnitAttributesUtility.TakingDamage));
        Assert.False(near.CanUseSkill);
        Assert.True(hero.State.AttackPower.Value > 0f);
        Assert.Equal([near], hero.Stats.LastAttack.Targets);
        // Friends never hurt each other.
        Assert.False(behind.CombatManager.CanTakeDamage(Damage(near, 5f)));
        Assert.False(hero.CombatManager.CanTakeDamage(Damage(hero, 5f)));
    }

    [Theory]
    [InlineData(7.9f, 7, 8)]
    [InlineData(2.5f, 2, 2)]
    [InlineData(3.5f, 3, 4)]
    public void Damage_counts_in_whole_points(float damage, int fromHero, int fromEnemy)
    {
        var hero = _stage.SpawnHero();
        var enemy = _stage.SpawnEnemy(Thug, new Vector3(0f, 0f, 2f));
        hero.CombatManager.TakeHit(Damage(enemy, damage));
        enemy.CombatManager.TakeHit(Damage(hero, damage));
        Assert.Equal(hero.Health.MaxHp - fromHero, hero.Health.CurrentHp);
        Assert.Equal(enemy.Health.MaxHp - fromEnemy, enemy.Health.CurrentHp);
    }

    [Fact]
    public void A_shield_of_health_takes_hits_down_to_its_last_bit()
    {
        var hero = _stage.SpawnHero();
        var enemy = _stage.SpawnEnemy(Thug, new Vector3(0f, 0f, 2f));
        hero.State.SetAbsorbHealth(30f);
        hero.CombatManager.TakeHit(Damage(enemy, 29.95f));
        hero.CombatManager.TakeHit(Damage(enemy, 20f));
        Assert.Equal(0f, hero.State.AbsorbHealth.Value);
        Assert.Equal(hero.Health.MaxHp - 19f, hero.Health.CurrentHp);
    }

    [Fact]
    public void Ten_enemies_of_three_kinds_go_down_and_disappear()
    {
        var hero = _stage.SpawnHero();
        IUnit[] enemies =
        [
            .. Enumerable.Range(0, 10).Select(i => _stage.SpawnEnemy(
                i % 5 == 4 ? Heavy : i % 3 == 2 ? Gunman : Thug,
                Vector3.Transform(new Vector3(0f, 0f, 6f), Quaternion.CreateFromYawPitchRoll(i * 0.6f, 0f, 0f)))),
        ];
        var deaths = new List<IUnit>();
        foreach (var enemy in enemies)
        {
            enemy.Events.Subscribe<UnitDeathSignal>(signal => deaths.Add(signal.Unit));
        }

        _stage.Play(0.2f);
        foreach (var enemy in enemies)
        {
            // Some die on their feet, some are thrown down first.
            var hit = deaths.Count % 2 == 0 ? ComboHits.Light(0, 500f, 0) : ComboHits.Final(4, 500f);
            hit.TemporaryData.Inflictor = hero;
            hero.CombatManager.SendDamage(hit, [enemy]);
            Assert.True(_stage.PlayUntil(() => deaths.Contains(enemy)));
        }

        Assert.Equal(enemies, deaths);
        Assert.True(_stage.PlayUntil(() => Array.TrueForAll(enemies, static enemy => !enemy.Body.Transform!.IsActive)));
        Assert.Empty(hero.CombatManager.EnemyAround);
        Assert.Empty(_stage.Errors);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_dies_in_the_air_comes_down(bool flinchesFirst)
    {
        var hero = _stage.SpawnHero();
        var enemy = _stage.SpawnEnemy(Thug, new Vector3(0f, 0f, 2f));
        _stage.Play(0.1f);
        enemy.CombatManager.TakeHit(Damage(hero, 0f, flinchesFirst ? new KnockdownReactionData() : Launch));
        Assert.True(_stage.PlayUntil(() => enemy.Body.Position.Y > 0.8f));
        if (flinchesFirst)
        {
            enemy.CombatManager.TakeHit(Damage(hero, 1f, new HitReactionData()));
        }

        enemy.CombatManager.TakeHit(Damage(hero, 5000f));
        Assert.True(_stage.PlayUntil(() => enemy.State.Attributes.Has(UnitAttributesUtility.Dead)));
        Assert.True(_stage.PlayUntil(() => enemy.Body.Position.Y < 0.02f, 1.5f), $"hangs at {enemy.Body.Position.Y} m");
        Assert.True(_stage.PlayUntil(() => !enemy.Body.Transform!.IsActive));
    }

    [Fact]
    public void Whoever_is_lifted_and_dropped_lies_on_the_ground()
    {
        var hero = _stage.SpawnHero();
        var enemy = _stage.SpawnEnemy(Thug, new Vector3(0f, 0f, 2f));
        _stage.Play(0.1f);
        enemy.CombatManager.TakeHit(Damage(hero, 0f, Launch, new FallDownReactionData()));
        Assert.True(_stage.PlayUntil(() => enemy.Body.Position.Y > 0.8f));
        Assert.True(_stage.PlayUntil(() => enemy.State.Attributes.Has(UnitAttributesUtility.Laying)));
        Assert.Equal(0f, enemy.Body.Position.Y, 0.02f);
    }

    [Fact]
    public void A_lethal_hit_kills_even_if_its_reactions_are_interrupted()
    {
        var hero = _stage.SpawnHero();
        UnitReactionData[][] blows =
        [
            [new WebDisableReactionData { DisableDuration = 0.3f }, new HitAndStandUpReactionData()],
            [new KnockdownReactionData()],
            [new HitReactionData { BlockDeath = true }],
            [new StunnReactionData { RecoveryDuration = 0.3f }, new StandUpReactionData()],
        ];
        foreach (var hit in blows)
        {
            var enemy = _stage.SpawnEnemy(Thug, new Vector3(0f, 0f, 2f));
            _stage.Play(0.1f);
            enemy.CombatManager.TakeHit(Damage(hero, 5000f, hit));
            _stage.Play(0.05f);
            // Something else interrupts the hit's reactions.
            enemy.CombatManager.ReactionManager.InterruptAll();
            Assert.True(_stage.PlayUntil(() => enemy.State.Attributes.Has(UnitAttributesUtility.Dead), 3f), $"{hit[0]}");

            enemy = _stage.SpawnEnemy(Thug, new Vector3(0f, 0f, 2f));
            _stage.Play(0.1f);
            enemy.CombatManager.TakeHit(Damage(hero, 5000f, hit));
            Assert.True(_stage.PlayUntil(() => enemy.State.Attributes.Has(UnitAttributesUtility.Dead), 4f), $"{hit[0]}");
        }
    }

    [Fact]
    public void A_unit_too_heavy_to_lift_is_still_knocked_down()
    {
        var hero = _stage.SpawnHero();
        _stage.SpawnEnemy(Thug, new Vector3(0f, 0f, -9f)).Stats.Preset.Stats.StaticStats.Clear();
        var enemy = _stage.SpawnEnemy(Thug, new Vector3(0f, 0f, 2f));
        _stage.Play(0.1f);
        enemy.CombatManager.TakeHit(Damage(hero, 0f, new KnockdownReactionData()));
        Assert.True(_stage.PlayUntil(() => !enemy.CombatManager.ReactionManager.HasActive));
    }

    [Fact]
    public void A_hit_leaves_little_garbage()
    {
        var hero = _stage.SpawnHero();
        IUnit[] enemies = [.. Enumerable.Range(0, 10).Select(i => _stage.SpawnEnemy(Thug, new Vector3(i - 5f, 0f, 3f)))];
        var hit = Damage(hero, 1f);
        for (var i = 0; i < 9; i++)
        {
            _stage.Play(0.2f);
            hero.CombatManager.SendDamage(hit, enemies);
        }

        _stage.Play(0.2f);

        var before = GC.GetAllocatedBytesForCurrentThread();
        hero.CombatManager.SendDamage(hit, enemies);
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 1, 2048 * enemies.Length);
        Assert.All(enemies, static enemy => Assert.True(enemy.State.Attributes.Has(UnitAttributesUtility.TakingDamage)));
    }

    [Fact]
    public void A_dead_hero_comes_back_and_cannot_be_hurt_at_first_nor_in_a_cutscene()
    {
        var enemy = _stage.SpawnEnemy(Thug, new Vector3(0f, 0f, 2f));
        var hero = _stage.SpawnHero();
        _stage.Play(0.2f);
        hero.CombatManager.TakeHit(Damage(enemy, 5000f));
        Assert.True(hero.State.Attributes.Has(UnitAttributesUtility.Dead));
        Assert.False(hero.CombatManager.CanTakeDamage(Damage(enemy, 1f)));
        _stage.Play(1f);
        Assert.Equal(0f, _stage.Get<IHeroesSquadService>().SelectedMember.HealthNormalized.Value);

        hero.DeathHandler.Revive();
        _stage.Play(0.1f);
        Assert.Equal(hero.Health.MaxHp, hero.Health.CurrentHp);
        Assert.Equal(1f, _stage.Get<IHeroesSquadService>().SelectedMember.HealthNormalized.Value);
        Assert.False(hero.CombatManager.CanTakeDamage(Damage(enemy, 1f)));
        _stage.Play(2.2f);
        Assert.True(hero.CombatManager.CanTakeDamage(Damage(enemy, 1f)));
        Assert.True(hero.CanMove);

        hero.State.Attributes.TryApply(UnitAttributesUtility.CinematicPlaying);
        Assert.False(hero.CombatManager.CanTakeDamage(Damage(enemy, 1f)));
        Assert.Empty(_stage.Errors);
    }

    private static DamageObject Damage(IUnit from, float amount, params UnitReactionData[] reactions)
    {
        var damage = new DamageObject
        {
            Data = new DamageData { Damage = amount }, Reactions = new ReactionsDataPack { Reactions = [.. reactions] },
        };
        damage.TemporaryData.Inflictor = from;
        return damage;
    }
}
