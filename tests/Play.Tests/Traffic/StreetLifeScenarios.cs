using System.Numerics;
using Skyline.Content.City.Planning;
using Skyline.Content.Enemies.Thug;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Desktop;
using Skyline.Engine.Scenes;
using Skyline.Services.Audio;
using Skyline.TestSupport;
using Skyline.Units;
using Skyline.World.Cars;
using Skyline.World.Cars.States;
using Skyline.World.Crowd;

namespace Skyline.Play.Tests.Traffic;

public sealed class StreetLifeScenarios
{
    private const float PlainSight = 60f;

    private readonly GameDriver _game = new() { HasStreetLife = true };

    private ICarTrafficService Traffic => _game.Service<ICarTrafficService>();

    private IEnumerable<CityCrowdUnit> Pedestrians =>
        _game.Service<ICityCrowdService>().Units.Where(unit => unit.DebugState != "CityCrowdUnitEmptyState");

    private IEnumerable<SceneObject> Bodies =>
        Traffic.TrafficCars.Select(car => car.State.Body).Concat(Pedestrians.Select(unit => unit.Object));

    [Theory]
    [Trait("Length", "Long")]
    [InlineData("the quay", 48f, -300f)]
    [InlineData("Chinatown", 420f, 8f)]
    public void For_ten_minutes_cars_and_pedestrians_keep_to_their_ways(string district, float x, float z)
    {
        TrafficWatch watch = null!;
        var crossed = new HashSet<CityCrowdUnit>();
        var stands = new Dictionary<CityCrowdUnit, (Vector3 Position, float Since)>();
        Stage.Play(_game.Begin($"Street life in {district}")
            .Do("stand on a corner", () =>
            {
                _game.Teleport(new Vector3(x, 0f, z), new Vector3(-1f, 0f, -0.6f));
                watch = new TrafficWatch(Traffic);
            })
            .Until("the time is over", () => (Runtime.Current.Clock.Frame % 12 != 0 || Look()) && _game.Seconds > 600f, within: 601)
            .Do("the cars did nothing wrong", () => Assert.True(watch.Faults.Count == 0, string.Join('\n', watch.Faults)))
            .Expect("they have turned", () => watch.States.Contains(nameof(TurnCarState)))
            .Expect("pedestrians have crossed streets", () => crossed.Count > 10)
            .Expect("the streets are still full", () => Traffic.TrafficCars.Count > 20 && Pedestrians.Count() > 50));

        bool Look()
        {
            watch.Sample();

            // A pooled pedestrian may later be placed just where the last life ended.
            stands.Keys.Except(Pedestrians).ToList().ForEach(pooled => stands.Remove(pooled));
            foreach (var unit in Pedestrians)
            {
                var (position, ground) = (unit.Object.Position, new Vector2(unit.Object.Position.X, unit.Object.Position.Z));
                Assert.True(GameDriver.Plan.HeightAt(ground) == 0f, $"A pedestrian is in a building at {position}.");
                var waitsForCar = unit.State.NavigationAgent is { UpdatesPosition: true, IsStopped: true };
                if (!stands.TryGetValue(unit, out var stand) || Vector3.Distance(stand.Position, position) > 2f
                    || DistanceTo(position) < 6f || waitsForCar)
                {
                    stands[unit] = stand = (position, _game.Seconds);
                    if (GameDriver.Plan.BlockAt(ground) is null)
                    {
                        crossed.Add(unit);
                    }
                }

                Assert.True(
                    _game.Seconds - stand.Since < 20f,
                    $"A pedestrian is stuck at {position} in {unit.DebugState}, on the way to {unit.State.NextWaypoint?.Position}.");
            }

            return true;
        }
    }

    [Fact]
    [Trait("Length", "Long")]
    public void A_hero_who_blocks_a_crossing_causes_a_jam_but_no_pile_up()
    {
        TrafficWatch watch = null!;
        Stage.Play(_game.Begin("A jam")
            .Do("stand in a lane of a narrow crossing", () =>
            {
                _game.Teleport(new Vector3(281f, 0f, 2f), Maths.Forward);
                watch = new TrafficWatch(Traffic);
            })
            .Until("the jam has grown", Look, within: 181)
            .Do("cars stand", () => Assert.Contains(watch.Faults, fault => fault.EndsWith("a minute", StringComparison.Ordinal)))
            .Do("and that is all", () => Assert.All(watch.Faults, fault => Assert.EndsWith("a minute", fault))));

        bool Look()
        {
            if (Runtime.Current.Clock.Frame % 12 == 0)
            {
                watch.Sample();
            }

            return _game.Seconds > 180f;
        }
    }

    [Fact]
    [Trait("Length", "Long")]
    public void Whoever_watches_a_fight_at_a_corner_stops_no_cars()
    {
        var corner = new Vector3(-163.8f, 0f, -303.8f);
        TrafficWatch watch = null!;
        Stage.Play(_game.Begin("A fight at a corner")
            .Do("stand there", () =>
            {
                _game.Teleport(corner, new Vector3(-1f, 0f, -1f));
                UnitUtils.MadeInvulnerable(_game.Hero);
                watch = new TrafficWatch(Traffic);
            })
            .Until("a minute has passed", Look(60f), within: 61)
            .Do("a fight starts", () => _game.SpawnEnemy(ThugDefinition.Red, corner + Maths.Right * 3f, -Maths.Right, fights: true))
            .Until("it has lasted three minutes", Look(240f), within: 181)
            .Do("the cars drove on", () => Assert.Empty(watch.Faults)));

        Func<bool> Look(float end) => () =>
        {
            if (Runtime.Current.Clock.Frame % 12 == 0)
            {
                watch.Sample();
            }

            return _game.Seconds > end;
        };
    }

    [Fact]
    public void At_full_speed_the_street_ahead_is_inhabited_and_nothing_appears_or_vanishes_nearby()
    {
        var start = new Vector3(-175f, 14f, -520f);
        var (last, emptyFrames) = (new Dictionary<SceneObject, Vector3>(), 0);
        Stage.Play(_game.Begin("Up the avenue")
            .Do("go to its end", () => _game.Teleport(start.Flat(), Maths.Forward))
            .Wait(1)
            .Do("look around", () => last = Bodies.ToDictionary(body => body, body => body.Position))
            .Until("he has flown 480 m at 40 m/s", Fly, within: 20)
            .Do("the street ahead was never empty", () => Assert.Equal(0, emptyFrames)));

        bool Fly()
        {
            _game.Hero.Body.Velocity = Vector3.Zero;
            _game.Hero.Body.Transform!.Position = start + Maths.Forward * 40f * (_game.Seconds - 1f);
            var now = Bodies.ToDictionary(body => body, body => body.Position);
            Assert.DoesNotContain(Unmatched(now, last).Concat(Unmatched(last, now)), position => DistanceTo(position) < PlainSight);
            emptyFrames += now.Values.Any(position => MathF.Abs(position.X - start.X) < 16f && position.Z > _game.Position.Z) ? 0 : 1;
            last = now;
            return _game.Seconds > 13f;
        }

        static IEnumerable<Vector3> Unmatched(Dictionary<SceneObject, Vector3> these, Dictionary<SceneObject, Vector3> those) =>
            from body in these
            where !those.TryGetValue(body.Key, out var other) || Vector3.Distance(other, body.Value) > 3f
            select body.Value;
    }

    [Fact]
    public void Cars_that_a_stop_area_removed_are_replaced() => Stage.Play(_game.Begin("A stop area")
        .Until("the streets are full", () => Traffic.TrafficCars.Count >= 30, within: 10)
        .Do("close them all", () => Traffic.AddStopArea(_game.Position, 400f))
        .Wait(1)
        .Expect("no car appears in the area", () => Traffic.TrafficCars.Count == 0)
        .Do("open them", () => Traffic.ClearStopAreas())
        .Until("they are full again", () => Traffic.TrafficCars.Count >= 30, within: 5));

    [Fact]
    public void Each_district_sounds_of_traffic_water_markets_and_wind()
    {
        var places = new List<SoundsRandomContainer>();
        Stage.Play(_game.Begin("Ambience")
            .Do("look for the sounds", () => places = Runtime.Current.Scenes.FindAll<SoundsRandomContainer>())
            .Do("both districts have all four", () => Assert.All(Enum.GetValues<District>(), district => Assert.Equal(
                4,
                places.Where(place => GameDriver.Plan.AreaOf(district)
                        .Contains(new Vector2(place.Object.Position.X, place.Object.Position.Z)))
                    .DistinctBy(static place => place.Object.Name).Count())))
            .Until("each is heard", () => places.RemoveAll(static place => place.Source.IsPlaying) >= 0 && places.Count == 0, within: 12));
    }

    private float DistanceTo(Vector3 position) => (position - _game.Position).Flat().Length();
}
