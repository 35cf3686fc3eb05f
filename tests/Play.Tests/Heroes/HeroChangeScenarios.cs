using System.Collections;
using System.Numerics;
using Skyline.Content.Enemies.Thug;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Input;
using Skyline.Play.Tests.Skills;
using Skyline.TestSupport;
using Skyline.Utilities.Geometry;
using static Skyline.Play.Tests.Skills.SkillArena;

namespace Skyline.Play.Tests.Heroes;

/// <summary>Changes heroes in the middle of a move through the city. Fighting skills are cut in their own scenarios.</summary>
[Trait("Length", "Long")]
public sealed class HeroChangeScenarios
{
    private readonly GameDriver _player = new();
    private readonly SkillArena _arena;

    public HeroChangeScenarios() => _arena = new SkillArena(_player);

    [Fact]
    public void On_a_wall_each_hero_hands_over_and_takes_over_safely() => Play(OnWall());

    [Fact]
    public void A_take_off_a_flight_a_sprint_and_a_teleport_leave_nothing_behind() => Play(InMoves());

    private void Play(IEnumerable script) => _player.Begin("Changing heroes").Until("it is played", Run(script), within: 600).Run();

    private IEnumerable OnWall()
    {
        var wall = GameDriver.Plan.Buildings.First(static house => house.Height > 60f).Volumes[0].Area;
        foreach (var (from, to) in new[] { ("Quillon", "Valdric"), ("Valdric", "Tolvark"), ("Ylvra", "Gromdar"), ("Velkar", "Quillon") })
        {
            yield return _arena.Become(from);
            yield return _arena.Reset();
            _player.Teleport(new Vector3(wall.Center.X, Center.Y + 0.3f, wall.MinZ - 2f), Maths.Forward);
            Runtime.Current.Input.LeftStick = Vector2.UnitY;
            yield return Until(() => _player is { State: "WallRunning", Position.Y: > 10f }, 5f);
            Assert.Equal((from, "WallRunning"), (_player.HeroName, _player.State));
            yield return ChangeAndBack(to);
        }
    }

    private IEnumerable InMoves()
    {
        (string Hero, PadButton Button, float Delay)[] moves =
        [
            ("Valdric", PadButton.South, 0f), ("Valdric", PadButton.South, 1.2f), ("Quillon", PadButton.LeftTrigger, 0f),
            ("Ylvra", PadButton.East, 0.15f),
        ];
        foreach (var (hero, button, delay) in moves)
        {
            yield return _arena.Become(hero);
            yield return _arena.Reset();
            _arena.Spawn(ThugDefinition.Blue, ahead: 10f);
            yield return Seconds(0.2f);
            yield return Push(button, hero == "Ylvra" ? 0.25f : 0.05f);
            yield return Seconds(delay);
            Assert.True(_player.Skill != "" || _player.State == "ValdricFlight", $"{hero} is only {_player.State}.");
            yield return ChangeAndBack("Velkar");
        }
    }

    private IEnumerable ChangeAndBack(string other)
    {
        GamepadBot.LetGo();
        foreach (var hero in new[] { other, _player.HeroName })
        {
            yield return _arena.Become(hero);

            // Tolvark takes over hovering, and has to be told to sink.
            Runtime.Current.Input.Set(PadButton.LeftTrigger, hero == "Tolvark");
            yield return Until(() => _player is { Skill: "", State: "Grounded" or "WallRunning" }, 20f);

            // Valdric glides back into the wall and holds on: he runs on up.
            Runtime.Current.Input.LeftStick = _player.State == "WallRunning" ? Vector2.UnitY : Vector2.Zero;
            yield return Until(() => _player is { Skill: "", State: "Grounded" }, 20f);
            GamepadBot.LetGo();
            var unit = _player.Hero;
            Assert.Equal((hero, "Grounded"), (_player.HeroName, _player.State));
            Assert.True(unit.Body.Transform!.Up.Y > 0.999f && unit.Animator.SkinTransform!.Up.Y > 0.99f, $"{hero} is tilted.");
            Assert.False(unit.Animator.Invisible.Value || unit.State.GlidingInAir || unit.State.IsWallRunning, $"{hero} is not restored.");
            Assert.True(
                GameDriver.Plan.Buildings.All(house => house.Volumes[0].Area.DistanceTo(_player.Position.ToHorizontalVector2()) > 0f)
                || _player.Position.Y > 3f, $"{hero} stands inside a house.");
        }
    }
}
