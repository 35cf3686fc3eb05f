using System.Numerics;
using Skyline.Content.Controls;
using Skyline.Engine.Core.Reactive;
using Skyline.Presentation.Input;
using Skyline.Tests.Combat;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Tests.Skills.Combat;

/// <summary>Fights with the game's real units and buttons.</summary>
public sealed class ComboTests : IDisposable
{
    private const string Heavy = "City_Baton_Jock";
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
    public void A_hero_leaps_at_an_enemy_and_fells_him_with_four_hits_on_the_beat()
    {
        var enemy = SpawnEnemy(new Vector3(0f, 0f, 7f));
        var hits = WatchHits(enemy);
        var isFelled = false;
        enemy.State.Attributes.OnAttributesChanged += () => isFelled |= enemy.State.Attributes.Has(UnitAttributesUtility.Laying);
        Mash(SkillFamilies.Attack, seconds: 3.2f);

        Assert.InRange(hits[0], 0.2f, 0.4f);
        Assert.True(hits.Count >= 5, $"{hits.Count} hits");
        foreach (var (first, second) in hits.Take(4).Zip(hits.Skip(1)))
        {
            Assert.InRange(second - first, 0.25f, 0.6f);
        }

        Assert.True(isFelled);
        Assert.Empty(_stage.Errors);
    }

    [Fact]
    public void One_press_is_one_hit()
    {
        var hits = WatchHits(SpawnEnemy(new Vector3(0f, 0f, 1.5f)));
        Hold(SkillFamilies.Attack, seconds: 0.08f);
        Play(1f);
        Assert.Single(hits);
        Assert.Equal("", Doing);
    }

    [Fact]
    public void An_attack_steps_up_to_its_target()
    {
        var enemy = SpawnEnemy(new Vector3(0f, 0f, 1.8f));
        var gap = float.NaN;
        var hits = WatchHits(enemy);
        enemy.State.Health.Subscribe(_ => gap = UnitUtils.DistanceBetweenColliders(_hero, enemy));
        Hold(SkillFamilies.Attack, seconds: 0.3f);
        Assert.Single(hits);
        Assert.InRange(gap, 0.2f, 0.45f);
    }

    [Fact]
    public void A_press_after_the_last_hit_begins_a_new_combo()
    {
        SpawnEnemy(new Vector3(0f, 0f, 1.5f));
        var next = SpawnEnemy(new Vector3(0f, 0f, -5f));
        var hits = WatchHits(next);
        while (hits.Count < 3 && _time < 8f)
        {
            Mash(SkillFamilies.Attack, seconds: 0.2f);
        }

        Assert.Equal(3, hits.Count);
        Assert.False(
            next.State.Attributes.HasAny([UnitAttributesUtility.FlyingUp, UnitAttributesUtility.FlyingDown, UnitAttributesUtility.Laying]));
    }

    [Fact]
    public void A_press_in_the_moment_after_the_last_hit_is_not_lost()
    {
        var hits = WatchHits(SpawnEnemy(new Vector3(0f, 0f, 1.5f)));
        var nextHits = WatchHits(SpawnEnemy(new Vector3(0f, 0f, -5f)));
        for (var blow = 1; blow <= 5; blow++)
        {
            Hold(SkillFamilies.Attack, seconds: 0.04f);
            for (var end = _time + 1f; hits.Count < blow && _time < end;)
            {
                Play(FrameTime);
            }
        }

        Assert.Equal((4, 1), (hits.Count, nextHits.Count));
    }

    [Fact]
    public void A_dodge_cuts_an_attack_and_carries_the_hero_past_the_enemy()
    {
        var enemy = SpawnEnemy(new Vector3(0f, 0f, 1.5f));
        var hits = WatchHits(enemy);
        Hold(SkillFamilies.Attack, seconds: 0.05f);
        Hold(SkillFamilies.Evade, seconds: 0.05f);
        Assert.Equal("EvadeSkill", Doing);
        Assert.True(_hero.State.Attributes.Has(UnitAttributesUtility.Evading));
        Play(0.6f);
        Assert.Empty(hits);
        Assert.True(Vector3.Dot(_hero.Body.Position, enemy.Body.Position - _hero.Body.Position) < 0f, $"{_hero.Body.Position}");
        Assert.False(_hero.State.Attributes.Has(UnitAttributesUtility.Evading));
        Assert.Equal("", Doing);
    }

    private IUnit SpawnEnemy(Vector3 position)
    {
        var enemy = _stage.SpawnEnemy(Heavy, position);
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

    private void Mash(string family, float seconds)
    {
        for (var end = _time + seconds; _time < end;)
        {
            Hold(family, 0.08f);
            Play(0.2f);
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
