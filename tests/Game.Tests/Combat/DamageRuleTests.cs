using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Combat.Reactions;
using Skyline.Configuration;
using Skyline.Content.Combat;
using Skyline.Engine.Core;
using Skyline.Presentation.Cameras;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Events;
using Skyline.Units.Services;
using Skyline.Units.Stats;

namespace Skyline.Tests.Combat;

/// <summary>Critical hits, kills and falls, with the real damage chains.</summary>
public sealed class DamageRuleTests : IDisposable
{
    private readonly FightFixture _stage = new();
    private readonly IUnit _hero;
    private readonly IUnit _enemy;

    public DamageRuleTests()
    {
        _hero = _stage.SpawnHero();
        _enemy = _stage.SpawnEnemy("City_Melee_GangRed", new Vector3(0f, 0f, 30f));
        _stage.Play(0.5f);
    }

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void Hits_are_critical_about_as_often_as_the_stat_says()
    {
        const int hits = 1000;
        var losses = new List<float>();
        for (var i = 0; i < hits; i++)
        {
            losses.Add(Deal(10f));
        }

        var chance = _hero.Stats.GetStat(StatsUtility.CRIT_CHANCE);
        Assert.Equal([10f, 15f], losses.Distinct().Order());
        Assert.InRange(losses.Count(static loss => loss == 15f) * 100f / hits, chance - 3f, chance + 4f);
    }

    [Fact]
    public void Each_third_of_full_focus_hits_harder()
    {
        var losses = new List<float>();
        foreach (var focus in new[] { 0f, 15f, 1000f })
        {
            _hero.State.SpendAttackPower(1000f);
            _hero.State.ReceiveAttackPower(focus);
            losses.Add(Enumerable.Range(0, 20).Min(_ => Deal(10f)));
        }

        Assert.Equal([10f, 11f, 12f], losses);
    }

    [Fact]
    public void A_hero_without_life_steal_never_announces_a_heal()
    {
        var types = new HashSet<CombatMessageType>();
        _stage.Get<ICombatMessagesReceiver>().OnMessageReceived += message => types.Add(message.Condition.CombatMessageType);
        for (var i = 0; i < 1000; i++)
        {
            _enemy.Health.Normalize = 1f;
            _hero.CombatManager.SendDamage(Hit(10f), [_enemy]);
        }

        Assert.Contains(CombatMessageType.Damage, types);
        Assert.DoesNotContain(CombatMessageType.Vampirism, types);
    }

    [Theory]
    [InlineData(false, true, true)]
    [InlineData(true, true, false)]
    [InlineData(false, false, false)]
    public void A_killing_knockdown_throws_everyone_but_those_who_ignore_it(bool ignores, bool isKnockdown, bool isThrown)
    {
        if (ignores)
        {
            _enemy.State.Attributes.TryApply(UnitAttributesUtility.IgnoreKnockDown);
        }

        var started = RecordReactions(_enemy);
        _enemy.CombatManager.TakeHit(Hit(5000f, isKnockdown ? [DamageAttributesUtility.KnockDown] : []));

        Assert.Equal(isThrown, started.Contains(typeof(KnockdownReaction)));
        Assert.True(_stage.PlayUntil(() => _enemy.State.Attributes.Has(UnitAttributesUtility.Dead)));
    }

    [Theory]
    [InlineData("City_Melee_GangRed", false)]
    [InlineData("City_Melee_GangRed", true)]
    [InlineData("City_Melee_GangRed", true, true)]
    [InlineData("City_Baton_Jock", true)]
    public void Every_kill_slows_time_also_one_by_the_last_blow_of_a_combo_which_throws_its_victim(
        string kind, bool isLast, bool isClimax = false)
    {
        Runtime.Current.Cameras.Output.Object!.Add(new CamSlowMotionDelay())
            .Construct(_stage.Get<ITimeScaleService>(), _stage.Get<IConfigProviderService>());
        var enemy = _stage.SpawnEnemy(kind, new Vector3(0f, 0f, 3f));
        var started = RecordReactions(enemy);
        var blow = isLast ? ComboHits.Final(0, 5000f) : ComboHits.Light(0, 5000f, 0);
        blow.Data.Attributes.AddRange(isLast ? [DamageAttributesUtility.ComboFinished] : []);
        blow.TemporaryData.Inflictor = _hero;

        enemy.CombatManager.TakeHit(isClimax ? blow.AsClimax() : blow);
        _stage.Play(isClimax ? 0.5f : 0.2f);

        Assert.InRange(Runtime.Current.Clock.TimeScale, 0.05f, 0.7f);
        Assert.True(_stage.PlayUntil(() => enemy.State.Attributes.Has(UnitAttributesUtility.Dead)));
        Assert.Equal(isLast, started.Contains(typeof(KnockdownReaction)));
    }

    [Theory]
    [InlineData(1f)]
    [InlineData(5000f)]
    public void A_hit_is_recorded_before_its_health_is_lost(float amount)
    {
        var hit = Hit(amount);
        DamageObject? recorded = null;
        _enemy.Events.Subscribe<SubtractHealthSignal>(_ => recorded = _enemy.Stats.LastHit.Damage);

        _enemy.CombatManager.TakeHit(hit);

        Assert.Same(hit, recorded);
    }

    [Theory]
    [InlineData(UnitType.Enemy, 20f, true)]
    [InlineData(UnitType.Enemy, 5f, false)]
    [InlineData(UnitType.Player, 20f, false)]
    public void A_long_fall_kills_enemies_and_spares_the_hero(UnitType team, float height, bool dies)
    {
        var unit = team == UnitType.Player ? _hero : _enemy;
        var started = RecordReactions(unit);
        unit.Body.Transform!.Position += Vector3.UnitY * height;
        _stage.Play(0.05f);

        unit.Stats.LastHit = new LastHitData(Hit(1f), 0, 0f);
        if (team == UnitType.Player)
        {
            // Enemies start this reaction by themselves.
            unit.CombatManager.StartReactions(new FallDownReactionData());
        }

        Assert.True(_stage.PlayUntil(() => started.Contains(typeof(GroundHitReaction))));
        Assert.Equal(0f, unit.Body.Position.Y, 0.06f);
        _stage.Play(0.2f);

        Assert.Equal(dies, unit.Health.CurrentHp == 0f);
    }

    [Fact]
    public void An_interrupted_reaction_drops_those_queued_behind_it()
    {
        var reactions = _enemy.CombatManager.ReactionManager;
        reactions.TryStart([new HitReactionData(), new StunnReactionData { RecoveryDuration = 1f }]);
        Assert.Single(reactions.StoredSequence);

        reactions.GetReaction<HitReaction>().Interrupt();

        Assert.Empty(reactions.StoredSequence);
        Assert.False(reactions.HasActive);
    }

    /// <summary>What a hit that earns no focus takes from the enemy.</summary>
    private float Deal(float amount)
    {
        _enemy.Health.Normalize = 1f;
        _hero.CombatManager.SendDamage(Hit(amount, DamageAttributesUtility.NoFocus), [_enemy]);
        return _enemy.Health.MaxHp - _enemy.Health.CurrentHp;
    }

    private static List<Type> RecordReactions(IUnit unit)
    {
        var started = new List<Type>();
        unit.CombatManager.ReactionManager.ReactionSwitchState += (reaction, _) => started.Add(reaction.GetType());
        return started;
    }

    private DamageObject Hit(float amount, params DamageAttribute[] attributes)
    {
        var damage = new DamageObject { Data = new DamageData { Damage = amount, Attributes = [.. attributes] } };
        damage.TemporaryData.Inflictor = _hero;
        damage.TemporaryData.Priority = 10;
        return damage;
    }
}
