using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Desktop;
using Skyline.Engine.Input;
using Skyline.Engine.Scenarios;
using Skyline.Missions.Flow;
using Skyline.Missions.Phases;
using Skyline.TestSupport;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Utilities.Geometry;

namespace Skyline.Play.Tests;

/// <summary>Fights with the gangs of the city, played by mouse in the real game.</summary>
public sealed class GangScenarios
{
    private readonly GameDriver _player = new();
    private IUnit[] _gang = [];

    private Vector3 Plaza => _player.Service<ISpawnPointsProvider>().Get(new SpawnPointId("MeridianPlaza")).Position;

    private bool IsHeroDead => _player.Hero.State.Attributes.Has(UnitAttributesUtility.Dead);

    [Fact]
    public void A_gang_goes_for_the_hero_until_he_has_felled_them_all() => Stage.Play(Begin("A gang")
        .Do("go to the gang", Meet)
        .Until("they strike him", () => _player.Hero.Health.CurrentHp < _player.Hero.Health.MaxHp, within: 8)
        .Screenshot("struck")
        .Until("he has felled them all", StrikeOn, within: 60)
        .Screenshot("over")
        .Until("they are gone", () => Array.TrueForAll(_gang, static enemy => !enemy.Body.Transform!.IsActive), within: 5)
        .Expect("he stands", () => !IsHeroDead && _player.State == "Grounded"));

    [Fact]
    public void Others_take_the_corner_of_a_beaten_gang_but_not_before_the_hero_s_eyes() => Stage.Play(Begin("A new gang")
        .Do("go to the gang", Meet)
        .Until("he has felled them all", StrikeOn, within: 60)
        .Do("let go", () => Runtime.Current.Input.Set(MouseButton.Left, false))
        .Wait(1)
        .Always("the corner stays empty", 45, () => FindGang().Length == 0)
        .Do("go far away", () => _player.Teleport(GameDriver.Plan.Streets[0].To.Position.ToVector3(), Vector3.UnitZ))
        .Until("as many are there again", () => FindGang().Length == _gang.Length, within: 1)
        .Expect("the beaten ones are cleared away", () => !_player.Service<IActiveEnemyProvider>().AllEnemies.Intersect(_gang).Any())
        .Do("go to the gang", Meet)
        .Until("they strike him", () => _player.Hero.Health.Normalize < 1f, within: 8));

    [Fact]
    public void Who_dodges_half_a_second_after_the_danger_sign_is_not_hit()
    {
        var scenario = Begin("Dodging").Do("go to the gang", Meet)
            .Do("only one of them fights", () => Array.ForEach(_gang[1..], static enemy => enemy.Body.Destroy()))
            .Do("step up to him", () => _player.Teleport(_gang[0].Body.Position - Vector3.UnitZ * 4f, Vector3.UnitZ));
        for (var blow = 1; blow <= 3; blow++)
        {
            scenario
                .Until("somebody winds up", () => Array.Exists(_gang, static enemy => enemy.State.Threat > 0f), within: 8)
                .Wait(0.5)
                .Screenshot($"warned {blow}")
                .Do("dodge", () => GameDriver.Press(Key.LeftShift))
                .Wait(0.1)
                .Do("let go", () => GameDriver.Release(Key.LeftShift))
                .Always("he is unhurt", 1, () => _player.Hero.Health.Normalize == 1f);
        }

        Stage.Play(scenario);
    }

    [Fact]
    public void A_hero_who_falls_gets_up_again_with_all_his_health() => Stage.Play(Begin("A fall")
        .Do("go to the gang, nearly worn out", () =>
        {
            Meet();
            _player.Hero.State.SetHealth(1);
        })
        .Until("he falls", () => IsHeroDead, within: 8)
        .Wait(1)
        .Screenshot("fallen")
        .Until("he gets up", () => !IsHeroDead, within: 4)
        .Expect("he is well again", () => _player.Hero.Health.Normalize == 1f)
        .Screenshot("up again"));

    private Scenario Begin(string name) => _player.Begin(name).Until("the gang is there", () => FindGang().Length == 3, within: 5);

    private void Meet()
    {
        _player.Teleport(Plaza + new Vector3(0f, 0f, 9f), Vector3.UnitZ);
        _gang = FindGang();
    }

    private IUnit[] FindGang() =>
        [.. _player.Service<IActiveEnemyProvider>().AliveEnemies.Where(enemy => Vector3.Distance(enemy.Body.Position, Plaza) < 30f)];

    /// <summary>Clicks on and on.</summary>
    private bool StrikeOn()
    {
        Runtime.Current.Input.Set(MouseButton.Left, Runtime.Current.Clock.Frame / 6 % 2 == 0);
        return Array.TrueForAll(_gang, static enemy => enemy.State.Attributes.Has(UnitAttributesUtility.Dead));
    }
}
