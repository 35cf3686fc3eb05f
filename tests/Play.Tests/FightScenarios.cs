using System.Numerics;
using Skyline.Engine.Desktop;
using Skyline.Engine.Input;
using Skyline.Engine.Running;
using Skyline.Engine.Scenarios;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Play.Tests;

/// <summary>Fights with the gangs of the city, played by buttons in the real game.</summary>
public sealed class FightScenarios
{
    private readonly Roamer _player = new();
    private IUnit _enemy = null!;
    private int _health;

    private bool IsFelled => _enemy.State.Attributes.Has(UnitAttributesUtility.Laying);

    [Fact]
    public void A_leap_and_four_blows_fell_an_enemy()
    {
        var scenario = _player.Begin("A fight")
            .Until("there are gangs", () => FindEnemies().Any(), within: 5)
            .Wait(3)
            .Do("face one", () =>
            {
                _enemy = FindEnemies().First();
                _health = _enemy.State.Health.Value;
                _player.Put(_enemy.Body.Position + _enemy.Body.Forward * 7f, -_enemy.Body.Forward);
            })
            .Wait(0.8);
        Strike(scenario, "leap");
        scenario
            .Expect("the knee has landed", () => _enemy.State.Health.Value < _health)
            .Expect("he is close", () => UnitUtils.DistanceBetweenColliders(_player.Hero, _enemy) < 1.5f);
        foreach (var blow in new[] { "jab", "cross", "hook", "kick" })
        {
            Strike(scenario, blow);
        }

        Stage.Play(scenario
            .Until("the enemy goes down", () => IsFelled, within: 2)
            .Picture("down")
            .Expect("nobody has cut him short", () => _player.Hero.State.HealthNormalized >= 1f));
    }

    private static IEnumerable<IUnit> FindEnemies() =>
        Runtime.Current.Scenes.FindAll<AbstractUnit>().Where(static unit => unit.Team == UnitType.Enemy && unit.IsActive);

    private static void Strike(Scenario scenario, string blow) => scenario
        .Do($"press for the {blow}", () => Runtime.Current.Input.Set(PadButton.West, true))
        .Wait(0.06)
        .Do("let go", () => Runtime.Current.Input.Set(PadButton.West, false))
        .Wait(0.2)
        .Picture(blow)
        .Wait(0.2);
}
