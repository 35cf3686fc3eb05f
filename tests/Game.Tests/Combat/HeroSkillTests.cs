using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Configuration;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Combat;
using Skyline.Content.Enemies.Crusher;
using Skyline.Content.Enemies.Jock;
using Skyline.Content.Heroes.Gromdar.Skills;
using Skyline.Content.Heroes.Shared;
using Skyline.Metagame.Core.Info;
using Skyline.Presentation.Input;
using Skyline.Skills.Combat;
using Skyline.Skills.Combat.Melee;
using Skyline.Skills.Combat.Weapons;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.Passive;
using Skyline.Skills.Framework.Passive.Defence;
using Skyline.Skills.Framework.Passive.Focus;
using Skyline.Skills.Framework.Passive.Stats;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Stats;

namespace Skyline.Tests.Combat;

/// <summary>The passives and attacks that heroes can learn, on a real hero.</summary>
public sealed class HeroSkillTests : IDisposable
{
    private readonly FightFixture _arena = new();
    private readonly IUnit _hero;
    private readonly IUnit _enemy;

    public HeroSkillTests()
    {
        _hero = _arena.SpawnHero();
        _enemy = _arena.SpawnEnemy(JockDefinition.City, new Vector3(0f, 0f, 1.3f));
        _arena.PlayUntil(() => _hero.CanUseSkill);
        _arena.Play(0.5f);
    }

    private IPassiveSkillsManager Passives => _hero.CombatManager.PassiveSkills;

    public void Dispose() => _arena.Dispose();

    [Fact]
    public void Stat_passives_add_before_they_multiply_and_follow_a_skill_that_is_learnt_later()
    {
        var block = new BlockSkillModel { BlockAnimation = Triggers.Defend, ChargeCooldown = 4f };
        var passive = new SetSkillStatsPassiveSkillModel
        {
            ModifiedSkill = block,
            Operations =
            [
                new(StatsUtility.SKILL_CHARGE_COOLDOWN, 0.5f, StatOperation.Multiplie),
                new(StatsUtility.SKILL_CHARGE_COOLDOWN, 1f, StatOperation.Minus),
            ],
        };

        Passives.Add(passive);
        var stats = _hero.CombatManager.ActiveSkills.Add(block).StatsStorage;
        Assert.Equal(1.5f, stats.GetStat(StatsUtility.SKILL_CHARGE_COOLDOWN));

        Passives.Remove(passive);
        Assert.Equal(4f, stats.GetStat(StatsUtility.SKILL_CHARGE_COOLDOWN));
    }

    [Fact]
    public void A_second_wind_adds_to_the_strength_of_the_level_and_leaves_it_as_it_was()
    {
        _hero.Stats.DynamicStats.AddStat(new Stat(StatsUtility.BASE_DAMAGE_MULTIPLIER, 1.5f));
        _hero.Stats.AddFirstModificator(new UpdateStatsDecorator(new StatOperationModel(StatsUtility.CRIT_CHANCE, 1f, StatOperation.Minus)));
        var (secondWind, blow) = (new GromdarSkills().SecondWind.PassiveSkill, ComboHits.Light(0, 10f, 0).With(Combos.BaseAttack));
        Assert.Equal(15f, Strike());

        Passives.Add(secondWind);
        Assert.InRange(Strike(), 20f, 30f);

        Passives.Remove(secondWind);
        Assert.Equal(15f, Strike());

        float Strike()
        {
            var before = _enemy.Health.CurrentHp;
            _hero.CombatManager.SendDamage(new DamageObject(blow), [_enemy]);
            return before - _enemy.Health.CurrentHp;
        }
    }

    [Fact]
    public void After_a_sprint_a_hero_is_as_fast_as_the_player_has_set_meanwhile()
    {
        var settings = _arena.Get<IDevelopmentSettings>();
        var sprint = new SetMaxMovementSpeedPassiveSkillModel { Key = "Sprint", MaxSpeed = 14f };
        var ownSpeed = _hero.Movement.Settings.Stats.RunSpeed;

        settings.UnitsSpeed = 0.5f;
        Passives.Add(sprint);
        Assert.Equal(14f * 1.5f, _hero.Movement.RunSpeed, 3);

        settings.UnitsSpeed = 0.25f;
        Passives.Remove(sprint);
        Assert.Equal(ownSpeed * 1.25f, _hero.Movement.RunSpeed, 3);
    }

    [Fact]
    public void The_low_health_bonus_comes_once_and_goes_with_healing()
    {
        Passives.Add(new ExtraAttackPowerForHealthModel { AttackPowerBonus = 0.3f });
        foreach (var (health, bonus) in new[] { (0.6f, 0f), (0.5f, 0.3f), (0.2f, 0.3f), (0.9f, 0f) })
        {
            _hero.Health.Normalize = health;
            _arena.Play(0.1f);
            Assert.Equal(bonus, _hero.Stats.GetStat(StatsUtility.ATTACK_POWER_HEALTH_BONUS_SCALER));
        }
    }

    [Fact]
    public void Focus_passives_pay_for_damage_taken_and_for_allowed_damage_dealt()
    {
        Passives.Add(new ExtraFocusOnTakingDamagePassiveSkillModel());
        Passives.Add(new ExtraFocusOnHitPassiveSkillModel { DisallowedDamageAttributes = [DamageAttributesUtility.Ranged] });

        Hit(_enemy, _hero, 25f);
        Hit(_hero, _enemy, 40f, DamageAttributesUtility.NoFocus);
        Hit(_hero, _enemy, 40f, DamageAttributesUtility.NoFocus, DamageAttributesUtility.Ranged);

        Assert.Equal(2.5f + 1f, _hero.State.AttackPower.Value);
    }

    [Fact]
    public void The_energy_shield_absorbs_as_many_hits_as_its_upgrades_allow()
    {
        Passives.Add(new EnergeticShieldSkillModel { Strength = 1, Cooldown = 0.5f });
        Passives.Add(new SetUnitStatsPassiveSkillModel
        {
            Stats = [new(StatsUtility.GADGET_ENERGETIC_SHIELD_STRENGTH, 1.9f, StatOperation.Plus)],
        });
        _hero.State.Attributes.TryApply(UnitAttributesUtility.InBattle);

        Hit(_enemy, _hero, 10f);
        Hit(_enemy, _hero, 10f);
        Assert.Equal(1f, _hero.Health.Normalize);
        Hit(_enemy, _hero, 10f);
        Assert.True(_hero.Health.Normalize < 1f);
    }

    [Fact]
    public void A_power_strike_hits_its_target_alone_and_then_repeats_its_second_attack_as_an_area_hit()
    {
        var bystander = _arena.SpawnEnemy(CrusherDefinition.Id, new Vector3(0.9f, 0f, 1.9f));
        var sent = new List<int>();
        _hero.CombatManager.OnDamageSend += damage => sent.Add(damage.Effects.HitAnimationIndex);
        var skill = _hero.CombatManager.ActiveSkills.Add(new PowerStrikeSkillModel
        {
            BreakPriority = HitPriority.Heavy,
            SearchConfig = TargetSearches.Around(5f),
            Combo = new ComboModel { Attacks = [ComboHits.Light(0, 5f, 0), ComboHits.Light(1, 5f, 1), ComboHits.Light(2, 5f, 2)] },
        });

        skill.Use(ButtonState.None);
        Assert.True(_arena.PlayUntil(() => sent.Count == 1, 1f));
        Assert.Equal(1f, bystander.Health.Normalize);
        Assert.True(_arena.PlayUntil(() => skill.Status == SkillStatus.Success, 3f));

        Assert.Equal([0, 1, 1], sent);
        Assert.True(bystander.Health.Normalize < 1f);
    }

    [Fact]
    public void A_hero_picks_up_a_dropped_baton_and_throws_it_away_again()
    {
        var skill = _hero.CombatManager.ActiveSkills.Add(new WeaponInteractionSkillModel
        {
            PickUpAnimation = Triggers.PickUp, PickUpStrangeWeapon = true, DropForce = 4f,
        });
        Assert.False(skill.IsAvailable("", ButtonState.None));

        _enemy.Weapons.DropCurrentWeapon(destroy: false, Vector3.Zero, startTriggers: false)!.Object.Position = new(0.8f, 0.5f, 0f);
        _arena.Play(1f);
        Assert.True(skill.IsAvailable("", ButtonState.None));

        foreach (var isArmed in new[] { true, false })
        {
            skill.Use(ButtonState.None);
            Assert.True(_arena.PlayUntil(() => skill.Status == SkillStatus.Success, 2f));
            Assert.Equal(isArmed, _hero.Weapons.IsEquipped);
        }
    }

    private static void Hit(IUnit attacker, IUnit victim, float amount, params DamageAttribute[] attributes) =>
        victim.CombatManager.TakeHit(new DamageObject
        {
            Data = new DamageData { Damage = amount, Attributes = [.. attributes] }, TemporaryData = { Inflictor = attacker },
        });
}
