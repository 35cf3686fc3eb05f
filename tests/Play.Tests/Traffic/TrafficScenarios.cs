using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Combat.Projectiles;
using Skyline.Combat.Projectiles.Movements;
using Skyline.Content.City.Planning;
using Skyline.Content.City.Traffic;
using Skyline.Content.Combat.Weapons;
using Skyline.Content.Missions.Chases;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Desktop;
using Skyline.Engine.Input;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenarios;
using Skyline.Engine.Scenes;
using Skyline.Movement.Anchors;
using Skyline.Play.Tests.Skills;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Effects;
using Skyline.Skills.Framework.Passive;
using Skyline.TestSupport;
using Skyline.Units;
using Skyline.Utilities.Geometry;
using Skyline.World.Cars;
using Skyline.World.Roads;
using Skyline.World.TrafficLights;

namespace Skyline.Play.Tests.Traffic;

public sealed class TrafficScenarios
{
    private readonly GameDriver _game = new();
    private ICar _car = null!;
    private ICar _follower = null!;

    private ICarTrafficService Traffic => _game.Service<ICarTrafficService>();

    private IRoadsSystemService Roads => _game.Service<IRoadsSystemService>();

    private IReadOnlyList<Road> AllRoads => field ??= Runtime.Current.Scenes.Find<RoadSystem>()!.Roads;

    /// <summary>The longest road of two lanes.</summary>
    private Road Avenue => AllRoads.Where(road => road.Lanes.Count == 2).MaxBy(road => road.Roadside.Length)!;

    [Fact]
    public void A_car_parks_while_its_road_is_reserved_and_drives_on_afterwards() => Stage.Play(BeginWithCar("Parking")
        .Do("reserve its road", () => Roads.SetRoadsForCars(
            RoadMasks.Route(GameDriver.Plan.Roads, road => $"{road}" == $"{Avenue}")))
        .Until("it stands at the roadside", () => _car.State is { Parking: false, Velocity: 0f, CurrentLane: 2 }, within: 30)
        .Expect("it is out of the lanes", () => _car.State.DistanceTo(Avenue.Roadside.GetClosestPoint(_car.State.Position)) < 0.3f)
        .Do("open the road", () => Roads.ResetRoads())
        .Until("it has driven into another road", () => _car.State.CurrentRoad != Avenue, within: 60));

    [Fact]
    public void A_car_on_its_way_through_a_crossing_moves_in_each_frame()
    {
        var last = default(Vector3?);
        Stage.Play(BeginWithCar("No halt")
            .Do("green lights", () => _game.Service<ITrafficLightService>().SetAllSignals(TrafficLightState.Move))
            .Do("drive up to a crossing", () => _car.Initialize(Avenue, 1, 0.7f))
            .Until("it drives", () => _car.State.Velocity > 5f, within: 5)
            .Do("its roads change", () => _car.State.MaskWasUpdated = true)
            .Until("it has driven on from the crossing", () => Moves() && _car.State.CurrentRoad != Avenue
                && _car.State.DistanceTo(_car.State.CurrentRoad.GetInputPosition(_car.State.CurrentLane)) > 5f, within: 20));

        bool Moves()
        {
            var (position, step) = (_car.State.Position, _car.State.Velocity * Runtime.Current.Clock.FrameTime);
            Assert.True(last is not { } from || Vector3.Distance(from, position) > step / 2f, $"It halts in {((CarController)_car).StateName}.");
            last = position;
            return true;
        }
    }

    [Fact]
    public void A_car_at_a_red_light_makes_way_for_a_chase() => Stage.Play(BeginWithCar("Making way")
        .Do("hold all lights at red", () => _game.Service<ITrafficLightService>().SetAllSignals(TrafficLightState.Stop))
        .Until("it waits at one", () => _car.State is { Velocity: 0f, DistanceToLaneEnd: < 9f }, within: 40)
        .Do("reserve its road", () => Roads.SetRoadsForCars(
            RoadMasks.Route(GameDriver.Plan.Roads, road => $"{road}" == $"{Avenue}")))
        .Until("it has left it", () => _car.State.CurrentRoad != Avenue, within: 10));

    [Fact]
    public void A_second_car_parks_behind_the_first_instead_of_in_it() => Stage.Play(BeginWithCar("A row of parked cars")
        .Do("reserve all roads", ReserveAllRoads)
        .Until("it is parked", () => _car.State is { Parking: false, CurrentLane: 2 }, within: 30)
        .Do("another pulls over at the same place", () =>
        {
            _follower = Traffic.SpawnCarForChase(_car.Configuration, _car);
            _follower.Initialize(Avenue, 1, 0.1f);
            _follower.State.MaskWasUpdated = true;
        })
        .Until("that is parked too", () => _follower.State is { Parking: false, CurrentLane: 2 }, within: 30)
        .Do("right behind", () => Assert.InRange(
            _car.State.DistanceTo(_follower.State.Position) - _car.State.Body.Require<BoxCollider>().Size.Z, 0.5f, 4f)));

    [Fact]
    public void A_car_that_a_hero_keeps_from_pulling_over_lets_the_next_one_pass_first() => Stage.Play(LetAnotherPass(
        BeginWithCar("Kept in its lane"), heroAhead: 10f, ReserveAllRoads, otherBehind: 5f));

    [Fact]
    public void A_parked_car_that_a_hero_keeps_from_leaving_lets_the_next_one_pass_first() => Stage.Play(LetAnotherPass(
        BeginWithCar("Kept at the roadside")
            .Do("reserve all roads", ReserveAllRoads)
            .Until("it is parked", () => _car.State is { Parking: false, CurrentLane: 2 }, within: 30),
        heroAhead: 2f, () => Roads.ResetRoads(), otherBehind: 14f));

    [Theory]
    [InlineData(TrafficLightState.Move)]
    [InlineData(TrafficLightState.Stop)]
    public void A_driver_honks_at_a_hero_on_the_zebra_unless_the_light_is_red(TrafficLightState light)
    {
        var sounds = new RecordingSoundDevice();
        Stage.Play(BeginWithCar($"On the zebra at {light}")
            .Do("stand there", () =>
            {
                _game.Service<ITrafficLightService>().SetAllSignals(light);
                _game.Teleport(Avenue.GetOutputPosition(1) - Avenue.GetDirection(1) * 1.5f, -Avenue.GetDirection(1));
                _car.Initialize(Avenue, 1, 0.8f);
            })
            .Do("listen", () => Runtime.Current.Audio.Device = sounds)
            .Until("the car waits", () => _car.State is { Velocity: 0f, DistanceToLaneEnd: < 10f }, within: 20)
            .Wait(1)
            .Do("hear", () => Assert.Equal(light == TrafficLightState.Move, sounds.Heard.Contains(TrafficSounds.Horn))));
    }

    [Fact]
    public void A_car_stops_for_a_hero_and_then_carries_him_on_its_roof() => Stage.Play(BeginWithCar("A ride")
        .Do("stand in its lane", () => _game.Teleport(Avenue.Lanes[1].GetPoint(0.45f), -Avenue.GetDirection(1)))
        .Wait(2)
        .Until("it stands", () => _car.State.Velocity == 0f, within: 10)
        .Expect("right before him", () => _car.State.DistanceTo(_game.Position) is > 2.4f and < 8f)
        .Screenshot("stopped")
        .Do("climb on", () => _game.Teleport(_car.State.Position + Maths.Up * 2.6f, Avenue.GetDirection(1)))
        .Wait(3)
        .Expect("he rides along", () => _car.State.Velocity > 5f && _car.State.DistanceTo(_game.Position) < 2f)
        .Screenshot("riding"));

    [Fact]
    public void A_zip_aimed_at_a_car_leads_onto_its_roof_and_it_takes_him_along() => Stage.Play(BeginWithCar("A lift")
        .Until("it drives", () => _car.State is { Velocity: > 5f, DistanceToLaneEnd: > 60f }, within: 20)
        .Do("stand behind it", () => _game.Teleport(_car.State.Position - _car.State.Body.Forward * 6f, _car.State.Body.Forward))
        .Do("look down at it", () =>
            _game.Service<ICameraManager>().PlayerCamera.AxisRotations = new Vector2(Maths.Heading(_car.State.Body.Forward), 0.75f))
        .Wait(0.5)
        .Expect(
            "it is his hold",
            () => _game.Service<IWebPositionProvider>() is { HasZipPoint: true, CurrentZipPoint.Handle.Type: WebHandleType.Car })
        .Do("zip", () => GameDriver.Press(Key.E))
        .Wait(0.05)
        .Do("let go of the key", () => GameDriver.Release(Key.E))
        .Until("he sits on its roof", () => _game.State == "SittingOnPillar", within: 3)
        .Always("it takes him along", 3, () => Vector3.Distance(_game.Position, _car.State.Position) < 3f)
        .Screenshot("on the roof")
        .Do("jump", () => GameDriver.Press(Key.Space))
        .Until("he is off", () => _game.Position.Y > 4f, within: 1));

    [Fact]
    public void Who_zips_onto_a_car_that_comes_towards_him_does_not_fly_past_it() => Stage.Play(ZipOntoOncomingCar("Oncoming")
        .Until("he sits on its roof", () =>
        {
            Assert.True(_car.State.Body.ToLocal(_game.Position).Z > -1f, "he is behind it");
            return _game.State == "SittingOnPillar";
        }, within: 3));

    [Fact]
    public void Who_zips_onto_a_car_that_is_taken_away_falls_where_he_is()
    {
        var last = Vector3.Zero;
        Stage.Play(ZipOntoOncomingCar("A car that vanishes")
            .Until("he flies", () => _game.Hero.Body.Velocity.Length() > 40f, within: 1)
            .Do("it is gone", () =>
            {
                last = _game.Position;
                Traffic.Destroy(_car);
            })
            .Always("he isn't thrown", 2, () =>
            {
                var step = Vector3.Distance(last, _game.Position);
                last = _game.Position;
                return step < 1f;
            })
            .Expect("he stands in the street", () => _game.State == "Grounded"));
    }

    [Fact]
    public void A_car_waits_for_whoever_comes_right_up_to_its_bumper() => Stage.Play(BeginWithCar("At the bumper")
        .Do("stand in its lane", () => _game.Teleport(Avenue.Lanes[1].GetPoint(0.45f), -Avenue.GetDirection(1)))
        .Wait(2)
        .Until("it stands", () => _car.State.Velocity == 0f, within: 10)
        .Do("step up to it", () => _game.Teleport(_car.State.RaycastAnchor.Position.Flat() + Avenue.GetDirection(1) * 0.6f, Maths.Right))
        .Always("it stands", 3, () => _car.State.Velocity == 0f)
        .Do("it may push on", () => _car.State.ForceMoveCompleteTime = Runtime.Current.Clock.GameTime + 3f)
        .Always("but not over him", 3, () => _car.State.Velocity == 0f));

    [Fact]
    public void A_car_stops_for_whoever_lies_in_its_lane() => Stage.Play(BeginWithCar("Lying in the road")
        .Do("stand in its lane", () => _game.Teleport(Avenue.Lanes[1].GetPoint(0.45f), -Avenue.GetDirection(1)))
        .Until("it comes near", () => _car.State.DistanceTo(_game.Position) < 16f, within: 15)
        .Do("be felled", () => _game.Hero.CombatManager.TakeHit(new DamageObject { Data = new DamageData { Damage = 1e6f } }))
        .Always("it doesn't drive over him", 3, () => _car.State.DistanceTo(_game.Position) > 2.2f));

    [Fact]
    public void A_car_that_turns_waits_for_whoever_stands_beside_its_front()
    {
        SceneObject bystander = null!;
        Stage.Play(BeginWithCar("Beside a turning car")
            .Do("before a corner", () =>
            {
                var road = AllRoads.First(each => each.Lanes.Count == 2 && Roads.GetNextRoad(_car, each, 1).Road is { } next
                    && Maths.SignedAngle(each.GetDirection(1), next.GetDirection(0), Maths.Up) > 45f);
                _game.Teleport(road.GetOutputPosition(1) + new Vector3(40f, 0f, 40f), Maths.Forward);
                _car.Initialize(road, 1, 0.9f);
            })
            .Until("it has turned halfway", () => _car.State.CurrentSignal == SignalType.Right
                && Maths.Angle(_car.State.Body.Forward, _car.State.CurrentRoad.GetDirection(1)) > 25f, within: 60)
            .Do("somebody stands before it", () =>
            {
                bystander = new SceneObject("Bystander")
                {
                    Layer = Runtime.Current.Physics.Layers[WorldLayers.Pedestrian],
                    Position = _car.State.Body.ToWorld(new Vector3(0f, 0f, 4f)),
                };
                bystander.Add(new CapsuleCollider { Center = Maths.Up * 0.9f, Height = 1.8f, Radius = 0.35f, IsTrigger = true });
                Runtime.Current.Scenes.Add(bystander);
            })
            .Until("it stands", () => _car.State.Velocity == 0f, within: 1)
            .Do("he steps aside", () => bystander.Position =
                _car.State.RaycastAnchor.Position.Flat() + _car.State.Body.Right * 1.35f - _car.State.Body.Forward * 0.4f)
            .Always("it doesn't touch him", 3, () => _car.State.Body.ToLocal(bystander.Position).X > 1f)
            .Do("he leaves", () => bystander.Destroy())
            .Until("it drives on", () => _car.State.Velocity > 5f, within: 2));
    }

    [Fact]
    public void A_wreck_holds_up_the_street_only_until_nobody_sees_it() => Stage.Play(BeginWithCar("A wreck")
        .Do("look at it", () => _game.Teleport(_car.State.Position.Flat() - Avenue.GetDirection(1) * 15f, Avenue.GetDirection(1)))
        .Do("wreck it", () => _car.State.Health.Value = 0)
        .Always("it stays in sight", 2, () => Traffic.TrafficCars.Contains(_car))
        .Do("turn away", () => _game.Teleport(_game.Position, -Avenue.GetDirection(1)))
        .Until("it is gone", () => !Traffic.TrafficCars.Contains(_car), within: 1));

    [Fact]
    public void A_pursuer_who_has_fallen_behind_keeps_to_the_streets_and_stops_behind_whom_he_follows()
    {
        ICar pursuer = null!;
        Stage.Play(_game.Begin("A long lead")
            .Do("a car has a lead of three streets", () =>
            {
                var chase = new ChaseAssets();
                var config = chase.Create(chase.Limousine, ChaseRoute.ExchangeAvenues);
                Roads.SetRoadsForCars(config.Path);
                _car = Traffic.SpawnCarFar(config.EnemyCar, _game.Position);
                pursuer = Traffic.SpawnCarForChase(config.PoliceCars[0]!, _car);
                var road = _car.State.CurrentRoad;
                for (var street = 0; street < 3; street++)
                {
                    road = Roads.GetNextRoad(_car, road, 0).Road!;
                }

                _car.Initialize(road, 0, 0.5f);
                pursuer.State.PursuedCar = _car;
            })
            .Always("the pursuer goes round the houses", 30, () =>
                GameDriver.Plan.HeightAt(pursuer.State.Position.ToHorizontalVector2()) == 0f)
            .Do("the car stands right behind a crossing", () =>
            {
                var road = AllRoads.First(each =>
                    Roads.GetRoadMask(_car, each).AnyLaneAvailable && After(each).GetDirection(0) == each.GetDirection(0));
                var (next, end) = (After(road), road.GetOutputPosition(0));
                _car.State.IsCutscenePlaying = true;

                // So far from the last road that the pursuer has to brake within the crossing.
                _car.Initialize(next, 0, (21f - Vector3.Distance(end, next.GetInputPosition(0))) / next.Lanes[0].Length);
                pursuer.Initialize(road, 0, 0.3f);
            })
            .Until("the pursuer is near", () => pursuer.State.DistanceTo(_car.State.Position) < 25f, within: 10)
            .Always("he keeps his distance", 5, () => pursuer.State.DistanceTo(_car.State.Position) > 10f));

        Road After(Road road) => Roads.GetNextRoad(_car, road, 0).Road!;
    }

    [Fact]
    public void Of_two_cars_side_by_side_that_must_both_turn_right_one_waits()
    {
        var (road, watch) = (default(Road)!, default(TrafficWatch)!);
        Stage.Play(BeginWithCar("Side by side")
            .Do("before a corner with one exit", () =>
            {
                Roads.SetRoadsForCars(ChaseRoute.NorthAvenues.CreateMask());
                road = AllRoads.First(each => each.Lanes.Count == 2
                    && Roads.GetNextRoad(_car, each, 0).Road is null && Roads.GetNextRoad(_car, each, 1).Road is not null);
                _game.Teleport(road.GetOutputPosition(1) + new Vector3(40f, 0f, 40f), Maths.Forward);
                _car.Initialize(road, 0, 0.97f);
                _follower = SpawnAnother();
                _follower.Initialize(road, 1, 0.97f);
                watch = new TrafficWatch(Traffic);
            })
            .Until("both are around it", () => Look() && _car.State.CurrentRoad != road && _follower.State.CurrentRoad != road, within: 60)
            .Do("neither drove through the other", () => Assert.Empty(watch.Faults)));

        bool Look()
        {
            watch.Sample();
            return true;
        }
    }

    [Fact]
    public void A_car_in_a_bend_does_not_hold_up_those_who_come_the_other_way()
    {
        var (left, right) = (default(Road)!, default(Road)!);
        Stage.Play(BeginWithCar("A bend")
            .Do("one turns left at the city's corner", () =>
            {
                var corner = GameDriver.Plan.Crossings.First(crossing => !crossing.HasTrafficLights);
                var roads = AllRoads.Where((_, index) => GameDriver.Plan.Roads[index].End == corner)
                    .ToLookup(road => road.Lanes[0].IsTurnRight(Roads.GetNextRoad(_car, road, 0).Road!.Lanes[0]));
                left = roads[false].Single();
                right = roads[true].Single();
                _car.Initialize(left, 0, 0.8f);
            })
            .Until("it is in the bend", () => _car.State.DistanceToLaneEnd < -7.9f, within: 20)
            .Do("it is held there, and another comes", () =>
            {
                _car.State.StopForce = 1f;
                _follower = SpawnAnother();
                _follower.Initialize(right, 0, 0.7f);
            })
            .Until("that turns right beside it", () => _follower.State.CurrentRoad != right, within: 20));
    }

    [Fact]
    public void A_car_that_turns_stops_behind_a_queue_that_reaches_the_corner() => Stage.Play(BeginWithCar("A queue round the corner")
        .Do("one stands where a narrow street joins a broad one", () =>
        {
            Roads.SetRightTurnPriority(_car.Type, true);
            var (road, next) = AllRoads.Select(road => (Road: road, Next: Roads.GetNextRoad(_car, road, 0).Road))
                .First(pair => ProfileOf(pair.Road) == StreetProfile.Narrow && ProfileOf(pair.Next) == StreetProfile.Street
                    && pair.Road.Lanes[0].IsTurnRight(pair.Next!.Lanes[0]));
            _follower = SpawnAnother();
            _follower.Initialize(next!, 0, 2f / next!.Lanes[0].Length);
            _follower.State.StopForce = 1f;
            _car.Initialize(road, 0, 0.95f);
        })
        .Until("the next one stands in the turn", () => _car.State is { Velocity: 0f, DistanceToLaneEnd: < -2f }, within: 10)
        .Always("and stays there", 3, () => _car.State.Velocity == 0f));

    [Fact]
    public void A_car_that_turns_right_does_not_stop_for_the_other_streets_red_light()
    {
        var next = default(Road);
        Stage.Play(BeginWithCar("A right turn")
            .Do("drive up to a crossing of narrow streets", () =>
            {
                var longest = _game.Service<ICarTrafficConfigurations>().Cars.First(static car => car.Prefab.Name == VehicleShape.Minibus.Name);
                _car = Traffic.SpawnCarForChase(longest, _car);
                Roads.SetRightTurnPriority(_car.Type, true);
                (var road, next) = AllRoads.Where((_, index) => GameDriver.Plan.Roads[index].End.HasTrafficLights)
                    .Select(road => (Road: road, Next: Roads.GetNextRoad(_car, road, 0).Road))
                    .First(pair => ProfileOf(pair.Road) == StreetProfile.Narrow && ProfileOf(pair.Next) == StreetProfile.Narrow
                        && pair.Road.Lanes[0].IsTurnRight(pair.Next!.Lanes[0]));
                _car.Initialize(road, 0, 0.98f);
            })
            .Until("it enters it", () => _car.State.DistanceToLaneEnd < 0f, within: 5)
            .Do("hold all others", () => _game.Service<ITrafficLightService>().SetAllSignals(TrafficLightState.Stop))
            .Until("it is round the corner", () => _car.State.CurrentRoad == next, within: 5));
    }

    [Fact]
    public void A_bullet_and_an_explosion_each_cost_a_car_one_point_whatever_their_damage() => Stage.Play(BeginWithCar("Shots")
        .Do("make it sturdy", () => _car.State.Health.Value = 5)
        .Do("shoot at its roof", () => Bullet().StartMovement(_car.State.Position + Maths.Up * 4f, -Maths.Up, stopOnHit: true))
        .Wait(0.5)
        .Do("it has lost a point", () => Assert.Equal(4, _car.State.Health.Value))
        .Do("explode beside it", () =>
        {
            var shell = Bullet();
            shell.StartMovement(_car.State.Position + Maths.Up * 3f, Maths.Up, stopOnHit: true);
            shell.Explode(splashRadius: 3f);
        })
        .Do("it has lost another", () => Assert.Equal(3, _car.State.Health.Value)));

    [Fact]
    public void A_car_that_a_hero_rams_to_pieces_explodes_once()
    {
        var explosions = 0;
        Stage.Play(BeginWithCar("Ramming")
            .Do("wait in its lane", () => _game.Teleport(Avenue.Lanes[1].GetPoint(0.45f), -Avenue.GetDirection(1)))
            .Wait(2)
            .Until("it stands", () => _car.State.Velocity == 0f, within: 10)
            .Do("run into it", () =>
            {
                _car.State.Health.Value = 2;
                _game.Hero.CombatManager.PassiveSkills.Add(new RammingGromdarPassiveSkillModel { CanHitAllCars = true, DamageToCar = 3 });
                Runtime.Current.Input.LeftStick = Vector2.UnitY;
            })
            .Until("it is a wreck", () => _car.State.IsCrashed, within: 3)
            .Do("count the explosions", () => explosions = Explosions())
            .Do("shoot at the wreck", () => Bullet().StartMovement(_car.State.Position + Maths.Up * 4f, -Maths.Up, stopOnHit: true))
            .Wait(0.3)
            .Do("there was one", () => Assert.Equal((1, 1), (explosions, Explosions()))));

        int Explosions() => Runtime.Current.Scenes.FindAll<EffectPoolableElement>()
            .Count(effect => Vector3.Distance(effect.Object.Position, _car.State.Position + Maths.Up) < 0.1f);
    }

    [Fact]
    public void Gromdar_wrecks_a_car_with_his_second_landing()
    {
        var arena = new SkillArena(_game);
        Stage.Play(BeginWithCar("Landings")
            .Until("be Gromdar", SkillArena.Run(arena.Become("Gromdar")), within: 10)
            .Do("hold all lights at red, or it drives on once he is on its roof", () =>
            {
                _game.Service<ITrafficLightService>().SetAllSignals(TrafficLightState.Stop);
                _car.Initialize(Avenue, 1, 0.7f);
            })
            .Until("it waits at one", () => _car.State is { Velocity: 0f, DistanceToLaneEnd: < 9f }, within: 20)
            .Do("fall onto it", Fall)
            .Wait(0.9)
            .Expect("it is dented", () => !_car.State.IsCrashed && _car.State.Health.Value < _car.Configuration.Health)
            .Screenshot("dented")
            .Do("once more", Fall)
            .Until("it is a wreck", () => _car.State.IsCrashed, within: 2)
            .Screenshot("wreck"));

        void Fall() => _game.Teleport(_car.State.Position + Maths.Up * 6f, Avenue.GetDirection(1));
    }

    [Fact]
    public void A_stop_area_pools_the_cars_in_it_and_a_wreck_comes_back_whole() => Stage.Play(BeginWithCar("A stop area")
        .Do("wreck it", () => _car.State.Health.Value = 0)
        .Do("close the street", () => Traffic.AddStopArea(Avenue.Lanes[1].GetPoint(0.1f), 10f))
        .Expect("it is gone", () => !Traffic.TrafficCars.Contains(_car))
        .Do("close its end instead", () =>
        {
            Traffic.ClearStopAreas();
            Traffic.AddStopArea(Avenue.Lanes[1].GetPoint(0.7f), 12f);
            Spawn();
        })
        .Wait(12)
        .Expect("the next car waits before the area", () => _car.State is { IsCrashed: false, Velocity: 0f }
            && _car.State.DistanceTo(Traffic.StopAreas[0].Center) is > 12f and < 22f));

    [Fact]
    public void Where_a_reserved_route_leaves_only_the_right_turn_cars_take_it_from_the_right_lane()
    {
        var (road, watch, turnedFrom) = (default(Road)!, default(TrafficWatch)!, -1);
        Stage.Play(BeginWithCar("A corner")
            .Do("two cars, one in each lane", () =>
            {
                Roads.SetRoadsForCars(ChaseRoute.AroundLindenPark.CreateMask());
                road = AllRoads.First(each => each.Lanes.Count == 2 && Roads.GetNextRoadSide(each).Lanes.Count == 1
                    && Roads.GetRoadMask(_car, each).IsLaneAvailable(0)
                    && Roads.GetNextRoad(_car, each, 0).Road is null && Roads.GetNextRoad(_car, each, 1).Road is not null);
                _game.Teleport(road.GetOutputPosition(1) + new Vector3(40f, 0f, 40f), Maths.Forward);
                _car.Initialize(road, 0, 0.1f);
                _follower = SpawnAnother();
                _follower.Initialize(road, 1, 0.5f);
                watch = new TrafficWatch(Traffic);
            })
            .Until("both are around it", () => Look() && _car.State.CurrentRoad != road && _follower.State.CurrentRoad != road, within: 60)
            .Do("neither got in the other's way", () => Assert.Empty(watch.Faults))
            .Expect("both turned from the right lane", () => turnedFrom == 1));

        bool Look()
        {
            watch.Sample();
            turnedFrom = _car.State.CurrentRoad == road ? _car.State.CurrentLane : turnedFrom;
            return true;
        }
    }

    private static Projectile Bullet() =>
        UnitProjectileManager.Spawn(Projectiles.Bullet, new DamageObject { Data = new DamageData { Damage = 50f } })!
            .SetMovement(new ForwardProjectileMovement(new ProjectileMovementConfig { Speed = 40f }, null));

    /// <summary>A fleeing car, as others hardly draw the aim.</summary>
    private Scenario ZipOntoOncomingCar(string name) => _game.Begin(name)
        .Do("a car flees along an avenue", () =>
        {
            var chase = new ChaseAssets();
            _car = Traffic.SpawnCarFar(chase.Create(chase.Limousine, ChaseRoute.ExchangeAvenues).EnemyCar, _game.Position);
            _game.Teleport(Avenue.Lanes[1].GetPoint(0.6f), Maths.Forward);
            _car.Initialize(Avenue, 0, 0.05f);
        })
        .Until("it drives", () => _car.State.Velocity > 12f, within: 20)
        .Do("stand beside its way", () => _game.Teleport(_car.State.Body.ToWorld(new Vector3(5f, 0f, 65f)), -_car.State.Body.Forward))
        .Until("it is his hold", () => _game.LookAt(_car.Handle!.Position)
            && _game.Service<IWebPositionProvider>() is { HasZipPoint: true, CurrentZipPoint.Handle.Type: WebHandleType.MissionCar }, within: 4)
        .Do("zip", () => GameDriver.Press(Key.E))
        .Wait(0.05)
        .Do("let go of the key", () => GameDriver.Release(Key.E));

    /// <summary>The hero stands before the car when it wants to change lanes, and steps aside as another comes along beside it.</summary>
    private Scenario LetAnotherPass(Scenario scenario, float heroAhead, Action changeMask, float otherBehind) => scenario
        .Do("stand before it", () => _game.Teleport(
            _car.State.RaycastAnchor.Position.Flat() + Avenue.GetDirection(1) * heroAhead, -Avenue.GetDirection(1)))
        .Until("it stands", () => _car.State.Velocity == 0f, within: 10)
        .Do("another comes", () =>
        {
            _follower = Traffic.SpawnCarForChase(_car.Configuration, _car);
            _follower.Initialize(Avenue, 1, 0.02f);
        })
        .Until("it is near", () => _car.State.DistanceTo(_follower.State.Position) < 17f, within: 10)
        .Do("make the car change lanes", changeMask)
        .Until("the other drives by", () => _car.State.Body.ToLocal(_follower.State.Position).Z > -otherBehind, within: 10)
        .Do("step aside", () => _game.Teleport(_game.Position + new Vector3(30f, 0f, 30f), Maths.Forward))
        .Always("they keep apart", 5, () => _car.State.DistanceTo(_follower.State.Position) > 2.5f)
        .Expect("it drives on", () => _car.State.Velocity > 2f);

    private void ReserveAllRoads() => Roads.SetMask(RoadMasks.Route(GameDriver.Plan.Roads, static _ => false), CarType.Base);

    private Scenario BeginWithCar(string name) => _game.Begin(name).Do("a car on an avenue", Spawn);

    private static StreetProfile? ProfileOf(Road? road) =>
        GameDriver.Plan.Roads.FirstOrDefault(each => $"{each}" == $"{road}")?.Street.Profile;

    private ICar SpawnAnother()
    {
        Assert.True(Traffic.TrySpawnTrafficCar(new CarSpawnAreaSegment(Avenue, 1, new Vector2(0.5f)), out var car));
        return car;
    }

    private void Spawn()
    {
        // Only an ordinary driver keeps to the lane that he is put on.
        do
        {
            Traffic.Clear();
            Assert.True(Traffic.TrySpawnTrafficCar(new CarSpawnAreaSegment(Avenue, 1, new Vector2(0.1f, 0.1f)), out _car!));
            _game.Service<ICarPool>().PreCreate(1);
        }
        while (_car.Type != CarType.Base);
    }
}
