using System.Numerics;
using Skyline.Content.Enemies.Thug;
using Skyline.Engine.Core.Reactive;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Tests.Combat;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Tests.Skills.Combat;

/// <summary>Fights with the game's real units and buttons.</summary>
public sealed class ComboTests : IDisposable
{
    private const float FrameTime = 1f / 60f;

    private readonly FightFixture _stage = new();
    private readonly IUnit _hero;
    private readonly IInputManager _buttons;
    private float _time;

    public ComboTests()
    {
        _hero = _stage.SpawnHero();
        _buttons = _stage.Get<IInputManager>();
    }

    private string Doing => _hero.CombatManager.ActiveSkills.RunningSkill?.TypeName ?? "";

    public void Dispose()
    {
        _stage.Dispose();
        GC.SuppressFinalize(this);
    }

    [Fact]
    public void A_dash_ends_the_skill_and_further_taps_knock_the_enemy_down_in_four_hits()
    {
        var enemy = SpawnEnemy(new Vector3(0f, 0f, 7f));
        var hits = WatchHits(enemy);

        Tap();
        Play(0.05f);
        Tap();
        Play(1f);
        Assert.Equal((1, ""), (hits.Count, Doing));
        Assert.InRange(UnitUtils.DistanceBetweenColliders(_hero, enemy), 0.4f, 1.05f);

        Mash(() => hits.Count == 5);
        Assert.All(hits.Skip(1).Zip(hits.Skip(2)), static pair => Assert.InRange(pair.Second - pair.First, 0.3f, 0.65f));
        Play(1.2f);
        Assert.True(enemy.State.Attributes.Has(UnitAttributesUtility.Laying));
        Assert.Empty(_stage.Errors);
    }

    [Theory]
    [InlineData(0.05f, 0f, 1)]
    [InlineData(0.25f, 0f, 1)]
    [InlineData(0.5f, 0f, 1)]
    [InlineData(0.05f, 0.05f, 2)]
    [InlineData(0.05f, 0.4f, 1)]
    public void Any_press_strikes_once_and_only_a_tap_during_an_attack_plays_the_next_one(float firstPress, float secondPress, int attacks)
    {
        var hits = WatchHits(SpawnEnemy(new Vector3(0f, 0f, 1.5f)));

        Hold(SkillFamilies.Attack, firstPress);
        if (secondPress > 0f)
        {
            Hold(SkillFamilies.Attack, secondPress);
        }

        Play(1.2f);

        Assert.Equal((attacks, ""), (hits.Count, Doing));
    }

    [Fact]
    public void An_attack_also_hits_whoever_stands_beside_its_target()
    {
        var target = WatchHits(SpawnEnemy(new Vector3(0f, 0f, 1.3f)));
        var beside = WatchHits(SpawnEnemy(new Vector3(0.8f, 0f, 1.6f)));
        var behind = WatchHits(SpawnEnemy(new Vector3(0f, 0f, -2f)));

        Tap();
        Play(0.5f);

        Assert.Equal((1, 1, 0), (target.Count, beside.Count, behind.Count));
    }

    [Fact]
    public void An_early_kill_is_followed_by_the_final_attack_without_a_tap()
    {
        var enemy = SpawnEnemy(new Vector3(0f, 0f, 1.5f));
        enemy.State.SetHealth(1);
        var attacks = 0;
        _hero.Animator.AnimationEvent += name => attacks += name == AnimatorEventsConfig.CHECK_FOR_HIT ? 1 : 0;

        Tap();
        Play(2f);

        Assert.Equal((2, ""), (attacks, Doing));
    }

    [Fact]
    public void A_dodge_cuts_an_attack_pushes_the_enemy_and_carries_the_hero_past_him()
    {
        var enemy = SpawnEnemy(new Vector3(0f, 0f, 1.5f));
        var hits = WatchHits(enemy);
        Hold(SkillFamilies.Attack, seconds: 0.05f);
        Hold(SkillFamilies.Evade, seconds: 0.05f);
        Assert.Equal("EvadeSkill", Doing);
        Assert.True(_hero.State.Attributes.Has(UnitAttributesUtility.Evading));
        Play(0.6f);
        Assert.Single(hits);
        Assert.True(Vector3.Dot(_hero.Body.Position, enemy.Body.Position - _hero.Body.Position) < 0f, $"{_hero.Body.Position}");
        Assert.False(_hero.State.Attributes.Has(UnitAttributesUtility.Evading));
        Assert.Equal("", Doing);
    }

    [Fact]
    public void Nobody_runs_into_an_enemy_whom_a_dodge_has_killed()
    {
        var enemy = SpawnEnemy(new Vector3(0f, 0f, 1.5f));
        enemy.State.SetHealth(1);

        Hold(SkillFamilies.Evade, seconds: 0.05f);
        Play(0.8f);

        Assert.Equal((true, ""), (enemy.State.Attributes.Has(UnitAttributesUtility.Dead), Doing));
        Assert.Equal(UnitUtils.TransparentUnitLayer, enemy.Body.Transform!.Layer);
    }

    private IUnit SpawnEnemy(Vector3 position)
    {
        var enemy = _stage.SpawnEnemy(ThugDefinition.Red, position);
        enemy.Health.Init(500);
        _stage.Play(1f);
        return enemy;
    }

    /// <summary>Notes when the unit loses health.</summary>
    private List<float> WatchHits(IUnit unit)
    {
        var hits = new List<float>();
        var last = unit.State.Health.Value;
        unit.State.Health.Subscribe(health =>
        {
            if (health < last)
            {
                hits.Add(_time);
            }

            last = health;
        });
        return hits;
    }

    private void Tap() => Hold(SkillFamilies.Attack, seconds: 0.05f);

    private void Mash(Func<bool> until)
    {
        for (var end = _time + 5f; !until(); Play(0.15f))
        {
            Assert.True(_time < end, "The taps had no effect.");
            Tap();
        }
    }

    private void Hold(string family, float seconds)
    {
        for (var end = _time + seconds; _time < end;)
        {
            _buttons.Press(family);
            Play(FrameTime);
        }

        _buttons.Release(family);
    }

    private void Play(float seconds)
    {
        for (var end = _time + seconds - FrameTime * 0.5f; _time < end; _time += FrameTime)
        {
            _stage.Play(FrameTime);
        }
    }
}
