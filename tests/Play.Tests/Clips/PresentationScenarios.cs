using System.Numerics;
using Skyline.Content.City.Planning;
using Skyline.Content.Enemies.Thug;
using Skyline.Engine.Animation;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Desktop;
using Skyline.Engine.Input;
using Skyline.TestSupport;
using Skyline.Units;

namespace Skyline.Play.Tests.Clips;

/// <summary>What the player gets to see of the hero's moves in the real game.</summary>
public sealed class PresentationScenarios(ITestOutputHelper output)
{
    private readonly GameDriver _player = new();

    private static Vector3 View => Runtime.Current.Cameras.Output.Forward;

    [Fact]
    public void Up_a_wall_the_feet_hold_and_the_camera_looks_up_it_while_the_run_stays_straight()
    {
        var house = MovementScenarios.FindHouse(40f, 60f);
        var wall = new Vector3(house.Volumes[0].Area.Center.X, 0f, house.Volumes[0].Area.MinZ);
        var (climb, edge) = (new MotionRecorder(_player), new MotionRecorder(_player));
        var start = Vector3.Zero;
        Stage.Play(_player.Begin("Seen on a wall")
            .Do("stand before a house", () => _player.Teleport(wall - Vector3.UnitZ * 8f, Vector3.UnitZ))
            .Wait(0.5)
            .Do("run", () => GameDriver.Press(Key.W))
            .Until("he runs up the wall", () => _player.State == "WallRunning" && _player.Position.Y > 10f, within: 4)
            .Do("let go", () => GameDriver.Release(Key.W))
            .Wait(0.1)
            .Do("run on", () =>
            {
                start = _player.Position;
                GameDriver.Press(Key.W);
            })
            .Wait(0.4)
            .Always("the camera stays outside", 0.8, climb.Sample)
            .Screenshot("up the wall")
            .Expect("the view goes up the wall", () => View.Y > 0.25f)
            .Expect("he has gone straight up", () => (_player.Position - start).Flat().Length() < 0.5f)
            .Expect("his feet hold", () => climb.Slide < 1.5f)
            .Until("he is on the roof", () => edge.Sample() && _player.State == "Grounded", within: 5)
            .Expect("the view goes ahead again", () => View.Z > 0.9f)
            .Do("tell", () => output.WriteLine($"On the wall: {climb}. Over the edge: {edge}."))
            .Expect("nothing has popped", () => edge.IsSmooth));
    }

    [Fact]
    public void No_foot_slides_in_a_run_and_nothing_pops_in_a_chain_of_swings()
    {
        var street = GameDriver.Plan.Streets.First(static street => street is { IsBridge: false, IsAlongX: true }
            && street.Profile == StreetProfile.Avenue);
        var start = new Vector3(street.From.Position.X + 12f, 0f, street.From.Position.Y);
        var (run, swings) = (new MotionRecorder(_player), new MotionRecorder(_player));
        Stage.Play(_player.Begin("Seen in a street")
            .Do("stand in the street", () => _player.Teleport(start, new Vector3(street.Direction.X, 0f, street.Direction.Y)))
            .Wait(0.6)
            .Do("run", () => GameDriver.Press(Key.W))
            .Wait(0.8)
            .Always("he runs", 1.2, run.Sample)
            .Expect("his feet hold", () => run.Slide < 1.5f)
            .Do("swing", () => GameDriver.Press(Key.Space))
            .Always("the camera stays outside", 6, swings.Sample)
            .Do("tell", () => output.WriteLine($"Running: {run}. Swinging: {swings}."))
            .Expect("nothing has popped", () => swings.IsSmooth));
    }

    [Fact]
    public void A_hero_with_nothing_to_do_passes_his_time_after_a_while()
    {
        Stage.Play(_player.Begin("A pastime")
            .Until("he stands", () => _player.State == "Grounded")
            .Always("he rests", 7, () => Pastime() < 2)
            .Until("he passes his time", () => Pastime() >= 2, within: 5)
            .Wait(0.9)
            .Screenshot("pastime"));

        int Pastime() => _player.Hero.Animator.SkinTransform!.Require<Animator>().GetInt("IdleStyleId");
    }

    [Fact]
    public void The_camera_shows_the_target_over_the_head_of_the_hero()
    {
        IUnit enemy = null!;
        var scenario = _player.Begin("Seen in a fight")
            .Do("an enemy comes", () =>
                enemy = _player.SpawnEnemy(ThugDefinition.Red, _player.Position + Maths.Forward * 10f, Maths.Forward))
            .Do("he is hostile", () => enemy.State.HasAgro = true)
            .Wait(3)
            .Do("face one", () => _player.Teleport(enemy.Body.Position + enemy.Body.Forward * 1.2f, -enemy.Body.Forward))
            .Wait(0.4);
        for (var i = 0; i < 3; i++)
        {
            scenario
                .Do("strike", () => Runtime.Current.Input.Set(PadButton.West, true))
                .Wait(0.06)
                .Do("let go", () => Runtime.Current.Input.Set(PadButton.West, false))
                .Wait(0.25);
        }

        Stage.Play(scenario
            .Screenshot("over his head")
            .Do("he doesn't hide the enemy", () => Assert.InRange(HeadOnScreen(enemy) - HeadOnScreen(_player.Hero), 0.045f, 1f)));

        static float HeadOnScreen(IUnit unit) =>
            Runtime.Current.Cameras.Output.WorldToViewport(unit.Body.Position + Maths.Up * unit.Body.Height).Y;
    }
}
