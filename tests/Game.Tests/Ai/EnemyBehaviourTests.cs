using System.Numerics;
using Skyline.Ai;
using Skyline.Ai.Brains;
using Skyline.Ai.Series;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Navigation;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Tests.Combat;
using Skyline.TestSupport;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Conditions;

namespace Skyline.Tests.Ai;

public sealed class EnemyBehaviourTests : IDisposable
{
    private readonly FightFixture _stage = new();
    private readonly IUnit _hero;

    public EnemyBehaviourTests()
    {
        _hero = _stage.SpawnHero();
        UnitUtils.MadeInvulnerable(_hero);

        // Nobody scans for targets before the first scan interval of a game has passed.
        _stage.Play(1f);
    }

    public void Dispose()
    {
        _stage.Dispose();
        Assert.Empty(_stage.Errors);
    }

    [Theory]
    [InlineData(0f, -15f, false, true)]
    [InlineData(0f, -15f, true, false)]
    [InlineData(0f, -25f, false, false)]
    [InlineData(0f, 15f, false, false)]
    [InlineData(0f, -8f, true, true)]
    [InlineData(3f, 8f, false, true)]
    public void An_enemy_sees_ahead_unless_a_wall_is_between_and_hears_all_around(float x, float z, bool hasWall, bool notices)
    {
        if (hasWall)
        {
            AddWall(new Vector3(0f, 0f, -4f));
        }

        var enemy = Spawn(x, z);
        _stage.Play(0.2f);

        Assert.Equal(notices, enemy.Unit.State.HasAgro);
    }

    [Fact]
    public void A_hero_who_has_just_spawned_is_ignored_and_one_who_is_noticed_is_reported_to_allies_nearby()
    {
        _hero.State.Attributes.TryApply(UnitAttributesUtility.JustSpawned);
        var (lookout, near, far) = (Spawn(0f, 5f), Spawn(0f, 18f), Spawn(0f, 70f));
        _stage.Play(0.5f);
        Assert.Null(lookout.Data!.Target);

        _hero.State.Attributes.TryRemove(UnitAttributesUtility.JustSpawned);
        _stage.Play(0.3f);
        Assert.Equal([_hero, _hero, null], new[] { lookout, near, far }.Select(static enemy => enemy.Data!.Target));
    }

    [Fact]
    public void An_enemy_walks_around_a_wall_attacks_returns_its_token_and_rests()
    {
        AddWall(new Vector3(0f, 0f, -4f));
        var enemy = Spawn(0f, -8f);

        Assert.Equal(["Spawning", "SearchingForTarget", "TargetFound", "Wait", "ReadyToAttack", "Attack", "Wait"], Trace(enemy, 7));

        Assert.InRange(UnitUtils.DistanceBetweenColliders(enemy.Unit, _hero), 0f, 1.5f);
        Assert.Equal((false, 0f), (enemy.Bot.HasToken.Value, enemy.Unit.State.Threat));
        Assert.False(_stage.PlayUntil(() => enemy.Bot.HasToken.Value, enemy.BehaviourConfig!.AttackSeriesCooldown - 0.1f));
        Assert.True(_stage.PlayUntil(() => enemy.Bot.HasToken.Value, 1.5f));
    }

    [Fact]
    public void An_attacker_heads_for_where_its_target_is_now()
    {
        var enemy = Spawn(0f, -18f);
        Assert.True(_stage.PlayUntil(() => enemy.Bot.HasToken.Value));
        _stage.Play(0.5f);

        _hero.Body.Transform!.Position = enemy.Object.Position + new Vector3(12f, 0f, 0f);
        _stage.Play(0.3f);

        Assert.InRange(enemy.Unit.State.MoveDirection.X, 0.95f, 1f);
    }

    [Fact]
    public void Enemies_who_cannot_reach_the_hero_leave_their_tokens_to_one_who_can()
    {
        AddWall(new Vector3(0f, 0f, -4f), length: 220f);
        EnemyController[] shutOut = [Spawn(-1f, -6f), Spawn(1f, -6f)];
        foreach (var enemy in shutOut)
        {
            // The longest wait is the strongest claim, so no transfer takes these tokens away.
            enemy.Data!.AllowedToAttackTime = -100;
        }

        Assert.True(_stage.PlayUntil(() => Array.TrueForAll(shutOut, static enemy => enemy.Bot.HasToken.Value)));
        var free = Spawn(0f, 6f);

        Assert.True(_stage.PlayUntil(() => free.Unit.CombatManager.ActiveSkills.HasRunningSkill, 6f));
    }

    [Fact]
    public void An_enemy_that_loses_its_target_searches_wanders_and_returns_to_its_post()
    {
        var enemy = Spawn(0f, -12f);
        Assert.True(_stage.PlayUntil(() => enemy.Unit.State.Threat > 0f));

        _hero.Body.Transform!.Position = new Vector3(90f, 0f, 90f);

        Assert.Equal(["TargetLost", "LookAround", "BackToSpawnPoint", "SearchingForTarget"], Trace(enemy, 0, "SearchingForTarget")[^4..]);
        Assert.InRange(Vector3.Distance(enemy.Object.Position, new Vector3(0f, 0f, -12f)), 0f, 0.7f);
        Assert.False(enemy.Unit.State.HasAgro || enemy.Bot.HasToken.Value);
    }

    [Fact]
    public void An_enemy_with_a_spawning_point_walks_there_untouchable_before_it_fights()
    {
        var enemy = Spawn(6f, 0f);
        enemy.SetSpawnPosition(new Vector3(6f, 0f, 6f), Quaternion.Identity);
        enemy.Data!.HasSpawningPoint = true;

        _stage.Play(0.5f);
        Assert.Equal((UnitUtils.TransparentUnitLayer, null), (enemy.Object.Layer, enemy.Data.Target));

        Assert.True(_stage.PlayUntil(() => enemy.Unit.State.HasAgro, 4f));
        Assert.Equal(UnitUtils.EnemyLayer, enemy.Object.Layer);
        Assert.InRange(enemy.Object.Position.Z, 5.3f, 6.3f);
    }

    [Fact]
    public void A_standing_enemy_turns_after_a_hero_who_circles_it_and_an_afraid_one_runs_away()
    {
        var enemy = Spawn(0f, -3.5f, "City_ShieldandBaton_Swat");
        _stage.Brain.SetPlay(false);
        foreach (var heading in new[] { 0f, 60f, 230f, 130f, 310f, 250f, 80f })
        {
            _hero.Body.Transform!.Position = enemy.Object.Position + Vector3.Transform(Maths.Forward * 3.5f, Maths.Euler(0f, heading, 0f));
            _stage.Play(1.5f);
            Assert.InRange(Maths.Angle(enemy.Object.Forward, _hero.Body.Position - enemy.Object.Position), 0f, 45f);
        }

        enemy.Data!.IsAfraid = true;
        _stage.Play(5f);
        Assert.InRange(UnitUtils.DistanceBetweenCenters(enemy.Unit, _hero), 10f, 40f);
    }

    [Theory]
    [InlineData("City_Melee_GangRed")]
    [InlineData("City_Melee_Sporty")]
    [InlineData("City_Baton_Jock")]
    public void An_enemy_that_is_held_up_stands_for_a_moment_instead_of_walking_on_the_spot(string kind)
    {
        var enemy = Spawn(0f, -9f, kind);
        _stage.Brain.SetPlay(false);
        var (spot, stoodAt, longestWalk) = (enemy.Object.Position, Runtime.Current.Clock.GameTime, 0d);

        _stage.PlayUntil(
            () =>
            {
                var now = Runtime.Current.Clock.GameTime;
                enemy.Object.Position = spot;
                stoodAt = enemy.Unit.State.IsMoving ? stoodAt : now;
                longestWalk = Math.Max(longestWalk, now - stoodAt);
                return false;
            },
            seconds: 15f);

        Assert.InRange(longestWalk, 0.5, 2);
    }

    [Theory]
    [InlineData("killed")]
    [InlineData("disabled")]
    [InlineData("destroyed with its brain")]
    public void An_attack_that_is_cut_off_leaves_no_token_and_no_warning_behind(string how)
    {
        var enemy = Spawn(0f, -3f);
        Assert.True(_stage.PlayUntil(() => enemy.Unit.State.Threat > 0f));
        var (token, state) = (enemy.Bot.Token!, enemy.Unit.State);

        switch (how)
        {
            case "killed":
                state.Attributes.TryApply(UnitAttributesUtility.Dying);
                enemy.Unit.DeathHandler.Death();
                break;
            case "disabled":
                enemy.Object.IsActive = false;
                break;
            default:
                enemy.Object.Destroy();
                _stage.Get<IBotsBrainProvider>().Remove(_stage.Brain.Id);
                break;
        }

        _stage.Play(1f);
        Assert.Equal((null, true, 0f), (enemy.Bot.Token, token.IsAvailable, state.Threat));
    }

    [Fact]
    public void An_enemy_whose_ai_is_paused_on_its_way_to_attack_stands_until_it_is_resumed()
    {
        var enemy = Spawn(0f, -6f);
        Assert.True(_stage.PlayUntil(() => enemy.Bot.HasToken.Value));
        _stage.Play(0.2f);

        enemy.EnableAI = false;
        Assert.False(_stage.PlayUntil(() => enemy.Unit.State.Threat > 0f || enemy.Object.Position.Z > -4.5f, 4f));

        enemy.EnableAI = true;
        Assert.True(_stage.PlayUntil(() => enemy.Unit.State.Threat > 0f, 4f));
    }

    [Fact]
    public void Series_are_offered_in_turn_leaving_out_empty_ones_and_following_the_health_stage()
    {
        var enemy = Spawn(0f, -50f);
        var step = enemy.BehaviourConfig!.Series[0].Skills[0];
        var isEnraged = Dummy.Of<IUnitCondition>((nameof(IUnitCondition.IsPassed), false));
        var system = new SeriesSystem(
            enemy.Unit, [new() { Skills = [step] }, new(), new() { Skills = [step, step], IsAvailable = isEnraged }]);
        using var notifier = new UnitStateChangeNotifier(enemy.Unit, system);

        Dummy.Set(isEnraged, nameof(IUnitCondition.IsPassed), true);
        Assert.Equal([1, 1], new[] { UseNext(), UseNext() });

        enemy.Unit.State.HealthStage++;
        Assert.Equal([2, 1, 2], new[] { UseNext(), UseNext(), UseNext() });

        int UseNext()
        {
            Assert.True(system.TryGetAvailableSeries(out var series));
            system.OnSeriesUsed();
            return series.Count;
        }
    }

    /// <summary>The behaviour states in the order they are entered, up to a number of them or to a given one.</summary>
    private List<string> Trace(EnemyController enemy, int count, string? last = null)
    {
        List<string> states = [];
        _stage.PlayUntil(
            () =>
            {
                var state = enemy.DebugState.Replace("EnemyBehaviour", "").Replace("State", "");
                if (state != "" && state != states.LastOrDefault())
                {
                    states.Add(state);
                }

                return last is null ? states.Count == count : state == last;
            },
            seconds: 40f);
        return states;
    }

    private static void AddWall(Vector3 position, float length = 8f)
    {
        var wall = new SceneObject("Wall") { Position = position, Layer = UnitUtils.EnvironmentLayer };
        var size = new Vector3(length, 8f, 0.5f);
        wall.Add(new BoxCollider { Size = size });
        wall.Add(new NavMeshObstacle { Size = size });
        Runtime.Current.Scenes.Add(wall);
    }

    /// <summary>An enemy that faces +z.</summary>
    private EnemyController Spawn(float x, float z, string kind = "City_Melee_GangRed")
    {
        var enemy = _stage.SpawnEnemy(kind, new Vector3(x, 0f, z)).Body.Transform!.Require<EnemyController>();
        enemy.EnableAI = true;
        return enemy;
    }
}
