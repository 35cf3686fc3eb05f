using System.Numerics;
using Skyline.Content.City.Planning;
using Skyline.Engine.Desktop;
using Skyline.Engine.Input;
using Skyline.Presentation.Cameras;

namespace Skyline.Play.Tests;

/// <summary>Swinging through the city, played by keys in the real game.</summary>
public sealed class SwingScenarios
{
    private readonly Roamer _player = new();

    private string Skill => _player.Hero.CombatManager.ActiveSkills.RunningSkill?.TypeName ?? "";

    [Fact]
    public void One_key_held_carries_the_hero_down_the_avenue()
    {
        var street = Roamer.Plan.Streets.First(static street => street.Profile == StreetProfile.Avenue && !street.IsBridge && street.IsAlongX);
        var start = street.From.Position;
        var lowest = float.MaxValue;
        Stage.Play(_player.Begin("Down the avenue")
            .Do("stand in the street", () => _player.Put(new Vector3(start.X + 12f, 0f, start.Y), new Vector3(street.Direction.X, 0f, street.Direction.Y)))
            .Wait(0.6)
            .Do("hold the swing key and run ahead", () => Roamer.Press(Key.W, Key.Space))
            .Wait(0.45)
            .Picture("jump")
            .Until("he swings", () => Skill == "WebSwingingSkill" && _player.State == "Empty" && _player.Hero.Body.Velocity.Y < -9f, within: 4)
            .Wait(0.35)
            .Picture("on the way down")
            .Until("he goes up", () => _player.Hero.Body.Velocity.Y > 9f, within: 3)
            .Picture("on the way up")
            .Wait(0.5)
            .Picture("thrown")
            .Wait(1.2)
            .Picture("second swing")
            .Always("he stays above the street", 8, () => (lowest = MathF.Min(lowest, _player.Position.Y)) > 3f)
            .Picture("later")
            .Expect("he has come far", () => Vector2.Distance(start, new Vector2(_player.Position.X, _player.Position.Z)) > 250f)
            .Do("let go", () => Roamer.Release(Key.W, Key.Space)));
    }
}
