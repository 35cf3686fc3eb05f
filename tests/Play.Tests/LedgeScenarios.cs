using System.Numerics;
using Skyline.Content.City.Planning;
using Skyline.Content.Missions.Campaign;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Desktop;
using Skyline.Engine.Input;
using Skyline.Engine.Scenarios;
using Skyline.Missions.Flow;
using Skyline.Missions.Phases;
using Skyline.Movement.Anchors;
using Skyline.Presentation.Cameras;
using Skyline.TestSupport;
using Skyline.Units.Attributes;
using Skyline.Units.Player;
using Skyline.Utilities.Geometry;
using Skyline.World.Repositioning;

namespace Skyline.Play.Tests;

/// <summary>Walking along what a zip has led to, by keys in the real game.</summary>
public sealed class LedgeScenarios
{
    private readonly GameDriver _player = new();

    private static IEnumerable<(string Name, Ledge Ledge)> Ledges =>
    [
        ("a roof", Find(static ledge => ledge is { Length: > 12f and < 30f, Width: > 0.7f and < 0.9f, Position.Y: > 15f and < 40f })),
        ("a jib", Find(static ledge => ledge is { Length: > 40f, Width: > 1.2f and < 1.4f })),
        ("a sign", Find(static ledge => ledge is { Length: > 8f, Width: < 0.4f })),
    ];

    private bool IsPerched => _player.State == "SittingOnPillar";

    [Fact]
    public void The_stick_leads_along_a_ledge_to_its_ends_and_off_it_at_both_sides()
    {
        var scenario = _player.Begin("Ledges");
        foreach (var (name, ledge) in Ledges)
        {
            foreach (var (key, side) in new[] { (Key.D, 1f), (Key.A, -1f) })
            {
                Perch(scenario, ledge)
                    .Do($"walk along {name}", () => GameDriver.Press(key))
                    .Wait(0.7)
                    .Expect("he is on his way", () => IsPerched && WayAlong(ledge) * side > 2f)
                    .Screenshot($"{name}, {key}")
                    .Always("he never falls off", 4, () => IsPerched && MathF.Abs(_player.Position.Y - ledge.Position.Y) < 0.1f)
                    .Expect("he has come to its end", () => MathF.Abs(WayAlong(ledge) * side - ledge.Length / 2f) < 1f)
                    .Do("stop", () => GameDriver.Release(key));
            }

            foreach (var key in new[] { Key.W, Key.S })
            {
                Perch(scenario, ledge)
                    .Do("get off", () => GameDriver.Press(key))
                    .Until($"{key} leads off {name}", () => !IsPerched, within: 0.5)
                    .Do("let go", () => GameDriver.Release(key));
            }
        }

        Stage.Play(scenario);
    }

    [Fact]
    public void W_leads_off_each_lamp_on_which_a_mission_begins_and_towards_it()
    {
        var lamps = 0;
        var scenario = _player.Begin("Missions that begin on lamps");
        foreach (var place in CampaignRoster.Create().SelectMany(static chain => chain.Missions)
            .SelectMany(static mission => mission.AllPlaces).Distinct())
        {
            var start = Vector3.Zero;
            var lamp = Vector3.Zero;
            var isLamp = false;
            _player.Stand(scenario, () => _player.Position, () => Maths.Forward)
                .Do($"the mission at {place} begins", () =>
                {
                    start = PlaceAt(place);
                    lamp = _player.Position;
                    isLamp = GameDriver.Plan.Perches.Any(perch => perch.AimPenalty > 0f && perch.Position == lamp);
                    lamps += isLamp ? 1 : 0;
                })
                .Until("he perches", () => !isLamp || (IsPerched && _player.Seconds > 0.5f), within: 1)
                .Do("get off", () => GameDriver.Press(Key.W))
                .Until("W leads off the lamp", () => !isLamp || !IsPerched, within: 0.5)
                .Wait(0.3)
                .Do("it leads to the mission", () => Assert.InRange(
                    isLamp ? Maths.Angle((_player.Position - lamp).Flat(), (start - lamp).Flat()) : 0f, 0f, 15f))
                .Do("let go", () => GameDriver.Release(Key.W));
        }

        Stage.Play(scenario.Expect("there were some", () => lamps > 3));
    }

    private static Ledge Find(Func<Ledge, bool> condition) =>
        GameDriver.Plan.Ledges.First(ledge => condition(ledge) && IsOpen(ledge, 3f) && IsOpen(ledge, -3f));

    private static bool IsOpen(Ledge ledge, float aside) =>
        GameDriver.Plan.HeightAt((ledge.Position + Turn(ledge, Maths.Forward) * aside).ToHorizontalVector2()) < ledge.Position.Y + 0.1f;

    private static Vector3 Turn(Ledge ledge, Vector3 direction) => Vector3.Transform(direction, Maths.Euler(0f, ledge.Heading, 0f));

    private float WayAlong(Ledge ledge) => Vector3.Dot(_player.Position - ledge.Position, Turn(ledge, Maths.Right));

    /// <summary>Puts the hero where a mission at that place begins.</summary>
    /// <returns>The place.</returns>
    private Vector3 PlaceAt(SpawnPointId place)
    {
        var points = _player.Service<ISpawnPointsProvider>();
        var mission = Dummy.Of<IMissionInfo>((nameof(IMissionInfo.MissionStartPoint), place));
        _ = new PlayerRepositioningService(
            _player.Service<IPlayerProvider>(), _player.Service<IWebHandlesProvider>(), points,
            Dummy.Of<ICurrentMissionInfoProvider>((nameof(ICurrentMissionInfoProvider.CurrentMissionInfo), mission)))
            .MoveToClosestMissionPoint();
        var camera = _player.Service<ICameraManager>().PlayerCamera;
        camera.AxisRotations = camera.AxisRotations with { X = Maths.Heading(_player.Hero.Body.Forward) };
        _player.StartWatch();
        return points.Get(place).Position;
    }

    private Scenario Perch(Scenario scenario, Ledge ledge) => _player
        .Stand(scenario, () => ledge.Position, () => Turn(ledge, Maths.Forward))
        .Do("perch", () => _player.Hero.State.Attributes.TryApply(UnitAttributesUtility.OnPillar))
        .Until("he perches", () => IsPerched, within: 0.5)
        .Wait(0.3);
}
