using System.Numerics;
using Skyline.Engine.Desktop;
using Skyline.Engine.Input;
using Skyline.Engine.Scenarios;
using Skyline.TestSupport;
using Skyline.Units;
using Skyline.Utilities.Geometry;

namespace Skyline.Play.Tests;

/// <summary>A player who only holds keys down, and never steers, gets through the streets of both districts.</summary>
public sealed class SnagScenarios(ITestOutputHelper output)
{
    private const int Blocks = 5;

    private readonly GameDriver _player = new();

    private static List<StreetLine> Streets => StreetLine.TenOfEachDistrict(StreetLine.Find(GameDriver.Plan, Blocks));

    [Fact]
    [Trait("Length", "Long")]
    public void Forward_and_swing_cross_five_blocks_without_touching_a_wall_in_18_of_20_streets()
    {
        var flights = new List<SwingAutopilot>();
        var scenario = _player.Begin("Swinging blind");
        foreach (var street in Streets)
        {
            _player.Stand(scenario, () => street.Start.ToVector3(), () => street.Direction.ToVector3())
                .Do("hold forward and swing", () =>
                {
                    flights.Add(new SwingAutopilot(_player, street.Start, street.End) { Steers = false });
                    GameDriver.Press(Key.W, Key.Space);
                })
                .Until("he arrives or touches a wall", () => flights[^1].Steer() || flights[^1].TouchedWall, within: 40)
                .Do("let go", () => GameDriver.Release(Key.W, Key.Space));
        }

        Stage.Play(scenario);

        flights.ForEach(flight => output.WriteLine($"{flight}"));
        Assert.InRange(flights.Count(static flight => !flight.TouchedWall), 18, 20);
    }

    /// <summary>In the middle of an avenue's block, and right before a gate of Chinatown with an alley behind it.</summary>
    [Theory]
    [InlineData(-175f, -560f, 0f, 1f)]
    [InlineData(225f, 0f, 1f, 0f)]
    public void Forward_and_swing_stay_clear_of_the_walls_from_between_two_crossings(float x, float z, float east, float north)
    {
        var (start, direction) = (new Vector2(x, z), new Vector2(east, north));
        var flight = new SwingAutopilot(_player, start, start + direction * 350f) { Steers = false };
        Stage.Play(_player.Stand(_player.Begin("From mid-block"), () => start.ToVector3(), () => direction.ToVector3())
            .Do("hold forward and swing", () => GameDriver.Press(Key.W, Key.Space))
            .Until("he arrives", flight.Steer, within: 20));

        Assert.False(flight.TouchedWall, $"{flight}");
    }

    /// <summary>The streets take turns between the parked cars, the kerb with its lamps and trees, and the pavement.</summary>
    [Fact]
    [Trait("Length", "Long")]
    public void A_runner_who_holds_forward_never_stands_still_for_half_a_second()
    {
        var obstacle = "";
        var scenario = _player.Begin("Running blind")
            .Do("note what he runs into", () =>
                _player.Hero.Body.CollisionEnterInvoked += other => obstacle = other.Tag == WorldLayers.FloorTag ? obstacle : other.Name);
        foreach (var (number, street) in Streets.Index())
        {
            float[] fromKerb = [-1.2f, 0.7f, 1.1f, 2.2f];
            var aside = street.Sections.Min(static s => s.Profile.RoadWidth) * 0.5f + fromKerb[number % fromKerb.Length];
            var (rest, restedFor) = (Vector3.Zero, 0f);
            _player.Stand(scenario, () => (street.Start + street.Side * aside).ToVector3(), () => street.Direction.ToVector3())
                .Do("hold forward", () => GameDriver.Press(Key.W))
                .Until("he arrives", HasArrived, within: 90)
                .Do("let go", () => GameDriver.Release(Key.W));

            bool HasArrived()
            {
                var hasMoved = Vector3.Distance(_player.Position, rest) > 0.5f;
                (rest, restedFor) = hasMoved ? (_player.Position, 0f) : (rest, restedFor + Scenario.FrameTime);
                return restedFor < 0.5f
                    ? street.Locate(rest).Along > Vector2.Distance(street.Start, street.End)
                    : throw new ScenarioException($"He is stuck in {_player.State} at {rest}, by a {obstacle}.");
            }
        }

        Stage.Play(scenario);
    }
}
