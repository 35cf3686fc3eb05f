using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Content.Enemies.Thug;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Desktop;
using Skyline.Engine.Input;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenarios;
using Skyline.Engine.Scenes;
using Skyline.TestSupport;
using Skyline.Units;
using Skyline.World.Cars;
using Skyline.World.Cars.Parts;
using Skyline.World.Crowd;

namespace Skyline.Play.Tests.Traffic;

public sealed class PedestrianScenarios
{
    /// <summary>On the pavement of an avenue, beside the park.</summary>
    private static readonly Vector3 Pavement = new(-162f, 0f, 50f);

    private readonly GameDriver _game = new();
    private CityCrowdUnit _walker = null!;
    private IUnit _enemy = null!;
    private SceneObject _car = null!;

    private Vector3 Position => _walker.Object.Position;

    [Fact]
    public void A_pedestrian_greets_the_hero_staggers_when_bumped_and_falls_when_landed_on() => Stage.Play(Begin("Meeting")
        .Do("stand in the way", () => _game.Teleport(Position + _walker.Object.Forward * 5f, -_walker.Object.Forward))
        .Until("he is greeted", () => Is("Greeting"), within: 3)
        .Wait(0.5)
        .Screenshot("greeting")
        .Until("one greeting is enough", () => Is("Movement"), within: 6)
        .Do("run on", () => GameDriver.Press(Key.W))
        .Until("the pedestrian staggers", () => _game.LookAlong(Position - _game.Position) && Is("PlayerCollision"), within: 3)
        .Wait(0.2)
        .Do("stop", () => GameDriver.Release(Key.W))
        .Until("and recovers", () => !Is("PlayerCollision"), within: 1.2)
        .Do("drop from above", () => _game.Teleport(Position + new Vector3(0.9f, 5f, 0f), _walker.Object.Forward))
        .Until("the pedestrian falls", () => Is("PlayerCollision"), within: 2)
        .Wait(1.6)
        .Expect("and stays down", () => Is("PlayerCollision"))
        .Screenshot("down")
        .Do("leave", () => _game.Teleport(Pavement + Maths.Forward * 30f, Maths.Forward))
        .Until("the walk goes on", () => Is("Movement"), within: 3));

    [Fact]
    public void A_pedestrian_flees_from_an_enemy_watches_the_fight_and_walks_on_after_it() => Stage.Play(Begin("A fight")
        .Do("a fight starts nearby", () =>
        {
            _game.Teleport(Position - _walker.Object.Forward * 5f, _walker.Object.Forward);
            UnitUtils.MadeInvulnerable(_game.Hero);
            _enemy = _game.SpawnEnemy(ThugDefinition.Red, Position - _walker.Object.Forward * 2f, -_walker.Object.Forward, fights: true);
        })
        .Until("the pedestrian flees", () => Is("Panic"), within: 1)
        .Until("and turns to watch", () => Is("Curious") && _walker.State.NavigationAgent.IsStopped, within: 8)
        .Expect("from a safe distance", () => Vector3.Distance(Position, _game.Position) > 10f)
        .Wait(6)
        .Expect("as long as it lasts", () => Is("Curious"))
        .Screenshot("watching")
        .Do("the fight ends", () => _enemy.Body.Destroy())
        .Until("the walk goes on", () => Is("Movement"), within: 8));

    [Fact]
    public void A_pedestrian_in_a_corner_walks_on_once_the_enemy_before_it_is_dead() => Stage.Play(Begin("Cornered")
        .Do("an enemy stands before the corner", () =>
        {
            _game.Teleport(new Vector3(48f, 0.1f, -290f), -Maths.Forward);
            _walker.Object.Position = _walker.State.NavigationAgent.NextPosition = new Vector3(24.7f, 0f, -325.5f);
            _enemy = _game.SpawnEnemy(ThugDefinition.Red, new Vector3(21.9f, 0f, -330.9f), Maths.Forward);
        })
        .Wait(6)
        .Expect("there is no way out", () => Is("Panic"))
        .Do("he dies", () => _enemy.CombatManager.TakeHit(new DamageObject { Data = new DamageData { Damage = 10000f } }))
        .Until("the walk goes on", () => Is("Movement"), within: 5));

    [Fact]
    public void Those_who_watch_a_fight_from_one_spot_make_room_for_each_other()
    {
        CityCrowdUnit other = null!;
        Stage.Play(Begin("Spectators")
            .Do("a fight starts near two pedestrians", () =>
            {
                var corner = _walker.State.PreviousWaypoint;
                other = _game.Service<ICityCrowdService>().Spawn(corner, next: null, position: 0f, direction: false);
                _game.Teleport(Position - _walker.Object.Forward * 10f, _walker.Object.Forward);
                UnitUtils.MadeInvulnerable(_game.Hero);
                _game.SpawnEnemy(ThugDefinition.Red, _game.Position - _walker.Object.Forward * 2f, _walker.Object.Forward, fights: true);
            })
            .Until("both watch it", () => Watches(_walker) && Watches(other), within: 12)
            .Do("from one spot", () => other.Object.Position = other.State.NavigationAgent.NextPosition = Position + Maths.Right * 0.05f)
            .Wait(2)
            .Expect("they stand side by side", () => Vector3.Distance(Position, other.Object.Position) > 0.5f));

        static bool Watches(CityCrowdUnit unit) => unit.State.IsWatching && unit.State.NavigationAgent.IsStopped;
    }

    [Fact]
    public void A_pedestrian_whose_way_an_enemy_blocks_turns_back()
    {
        var (flights, wasFleeing) = (0, false);
        Stage.Play(Begin("In the way")
            .Do("an enemy stands at the next corner", () =>
            {
                _game.Teleport(_walker.State.NextWaypoint!.Position + Maths.Up * 0.1f, Maths.Right);
                _enemy = _game.SpawnEnemy(ThugDefinition.Red, _walker.State.NextWaypoint!.Position, Maths.Right);
                _walker.Object.Position = _walker.State.NavigationAgent.NextPosition = Vector3.Lerp(
                    Position, _enemy.Body.Position, 1f - 8f / Vector3.Distance(Position, _enemy.Body.Position));
            })
            .Until("half a minute has passed", () => Count() && _game.Seconds > 30f, within: 31)
            .Do("he fled once", () => Assert.Equal(1, flights)));

        bool Count()
        {
            flights += Is("Panic") && !wasFleeing ? 1 : 0;
            wasFleeing = Is("Panic");
            return true;
        }
    }

    [Fact]
    public void A_pedestrian_left_in_the_road_walks_back_to_the_pavement() => Stage.Play(Begin("In the road")
        .Do("be bumped in the middle of the avenue", () =>
        {
            _walker.State.IsCollidedWithPlayer = true;
            _walker.State.NavigationAgent.NextPosition = _walker.Object.Position = Position with { X = -175f };
        })
        .Wait(1.5)
        .Expect("no jump to the kerb", () => Is("Movement") && Position.X < -173f)
        .Until("the waypoint is reached", () => Vector3.Distance(Position, _walker.State.NextWaypoint!.Position) < 1.5f, within: 40));

    [Fact]
    public void Whoever_crosses_a_street_greets_the_hero_from_there_and_walks_on() => Stage.Play(_game.Begin("Crossing")
        .Do("a pedestrian crosses, and the hero waits for him", () =>
        {
            var (from, to) = (
                from corner in _game.Service<CityCrowdWaypointRepository>().Waypoints
                from across in corner.NextPoint
                where !IsPavement(Vector3.Lerp(corner.Position, across.Position, 0.5f))
                select (corner, across)).MinBy(way => Vector3.Distance(way.corner.Position, Pavement));
            var heading = (to.Position - from.Position).Normalized();
            _walker = _game.Service<ICityCrowdService>().Spawn(from, to, position: 0.4f, direction: false);
            _game.Teleport(to.Position - heading, -heading);
        })
        .Until("he is greeted", () => Is("Greeting"), within: 20)
        .Expect("from the zebra", () => !IsPavement(Position))
        .Wait(0.5)
        .Screenshot("greeting")
        .Until("the walker is out of the cars' way", () => IsPavement(Position), within: 12));

    [Fact]
    public void A_pedestrian_waits_for_a_car_that_is_across_the_way() => Stage.Play(BeginBeforeCar("A car in the way")
        .Always("the pedestrian stays out of it", 5, () => MathF.Abs(_car.ToLocal(Position).X) > 1.1f)
        .Do("it leaves", () => _car.IsActive = false)
        .Until("the walk goes on", () => Vector3.Distance(Position, _car.Position) < 1f, within: 2));

    [Fact]
    public void A_pedestrian_whose_way_a_car_blocks_for_long_turns_back() => Stage.Play(BeginBeforeCar("A wreck in the way")
        .Until("he walks back the way he came", () => _car.ToLocal(Position).X > 4f, within: 15));

    [Theory]
    [InlineData(0.13f, 0.25f, 0.11f)]
    [InlineData(0.55f, 0.37f, -0.17f)]
    public void A_pedestrian_who_only_brushes_against_a_car_that_waits_for_him_walks_on(float inset, float distance, float slant) =>
        Stage.Play(Begin("At a car's corner")
            .Do("a car stops beside him, a little askew", () =>
            {
                _car = _game.Service<ICarPool>().Retrieve().State.Body;
                var half = _car.Require<BoxCollider>().Size / 2f;
                var heading = Maths.LookRotation(_walker.Object.Right + _walker.Object.Forward * slant);
                _car.SetPositionAndRotation(
                    Position - Vector3.Transform(new Vector3(half.X - inset, 0f, half.Z + distance), heading), heading);
            })
            .Until("he is out of its way", () => _car.ToLocal(Position).X < -1.5f, within: 5));

    [Theory]
    [InlineData(-1f)]
    [InlineData(1f)]
    public void A_pedestrian_whom_others_push_against_a_car_does_not_walk_through_it(float along) => Stage.Play(
        BeginBeforeCar("In a throng")
            .Do("he is pushed against its side", () => _walker.Object.Position = _walker.State.NavigationAgent.NextPosition =
                _car.ToWorld(new Vector3(_car.Require<BoxCollider>().Size.X / 2f - 0.05f, 0f, along)).Flat())
            .Always("he stays there", 5, () => _car.ToLocal(Position).X > 0.5f));

    [Fact]
    public void A_pedestrian_whose_flight_a_car_blocks_for_long_runs_back() => Stage.Play(BeginBeforeCar("A car before a runner")
        .Do("an enemy comes up from behind", () =>
        {
            // With an enemy near, the way would lead around the car.
            _car.GetInChildren<EnemyDetector>()!.Object.IsActive = false;
            _game.Teleport(Position - _walker.Object.Forward * 30f, _walker.Object.Forward);
            _enemy = _game.SpawnEnemy(ThugDefinition.Red, Position - _walker.Object.Forward * 2f, _walker.Object.Forward);
        })
        .Until("he flees", () => Is("Panic"), within: 1)
        .Until("and runs back", () => _car.ToLocal(Position).X > 4f, within: 12));

    private static bool IsPavement(Vector3 position) => GameDriver.Plan.BlockAt(new Vector2(position.X, position.Z)) is not null;

    private bool Is(string state) => _walker.DebugState == $"CityCrowdUnit{state}State";

    private Scenario Begin(string name) => _game.Begin(name)
        .Do("a pedestrian sets out", () =>
        {
            var from = _game.Service<CityCrowdWaypointRepository>().Waypoints.MinBy(point => Vector3.Distance(point.Position, Pavement))!;
            _walker = _game.Service<ICityCrowdService>().Spawn(from, next: null, position: 0.1f, direction: false);
        })
        .Until("and walks", () => Is("Movement"), within: 1)
        .Wait(0.5);

    private Scenario BeginBeforeCar(string name) => Begin(name)
        .Do("a car stands across the pavement", () =>
        {
            _car = _game.Service<ICarPool>().Retrieve().State.Body;
            _car.SetPositionAndRotation(Position + _walker.Object.Forward * 3f, Maths.LookRotation(_walker.Object.Right));
        });
}
