using System.Numerics;
using Skyline.Ai;
using Skyline.Combat.Damage;
using Skyline.Configuration.Settings;
using Skyline.Content.City;
using Skyline.Content.Missions.Campaign;
using Skyline.Content.Missions.Props;
using Skyline.Debugging;
using Skyline.Engine.Animation;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Desktop;
using Skyline.Engine.Input;
using Skyline.Engine.Rendering;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Core.Services;
using Skyline.Metagame.Features.Metrics;
using Skyline.Missions.Flow;
using Skyline.Missions.Flow.Construction;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Environments;
using Skyline.Movement.Anchors;
using Skyline.TestSupport;
using Skyline.TestSupport.Autopilot;
using Skyline.Ui.Hud;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.World.Cars;

namespace Skyline.Play.Tests.Missions;

/// <summary>Visits every campaign mission, to catch what a changed city or roster breaks; its screenshots show each place.</summary>
public sealed class MissionPlaceScenarios
{
    private readonly GameDriver _game = new() { PlaysCampaign = true };

    private IMissionInfo? Mission => _game.Service<ICurrentMissionInfoProvider>().CurrentMissionInfo;

    private Vector3 Place => Point(Mission!.MissionStartPoint).Position;

    /// <summary>From the north-east on roofs, whose points lie in the south-west corner.</summary>
    private Vector3 Viewpoint => Place + (Place.Y > 0f ? new Vector3(6f, 0f, 8f) : new Vector3(1f, 0f, -8f));

    private static float Haze => Runtime.Current.Rendering.Daylight.Haze;

    private static MissionEnvironment Environment => Runtime.Current.Scenes.Find<MissionEnvironment>()!;

    [Fact]
    public void Every_mission_lies_in_an_open_district_and_its_enemies_and_stops_can_be_reached()
    {
        CampaignAutopilot autopilot = null!;
        _game.Starting = () => autopilot = new CampaignAutopilot(_game);
        var scenario = _game.Begin("Mission");
        foreach (var (index, mission) in CampaignRoster.Create().SelectMany(static chain => chain.Missions).Index())
        {
            scenario
                .Do($"start {mission.Id}", () => Start(index + 1))
                .Wait(0.1)
                .Until($"{mission.Id} runs", () => Runs(mission.Id), within: 30)
                .Do("take over", () => autopilot.Stop())
                .Do($"go to {mission.Id}", () => _game.Teleport(Viewpoint, (Place - Viewpoint).Flat()))
                .Wait(0.7)
                .Screenshot($"{index + 1:00} {mission.Id}")
                .Do($"check {mission.Id}", Check);
        }

        Stage.Play(scenario);

        // The autopilot closes the announcements that come before a mission.
        bool Runs(string mission)
        {
            autopilot.Tick();
            return Mission?.Name == mission && _game.HasControl;
        }
    }

    [Fact]
    public void Sleepers_at_the_stops_of_a_delivery_do_not_wake_as_it_begins() => new MissionRun().Begin("KeepCool")
        .Expect("all seven sleep", static () => Runtime.Current.Scenes.FindAll<Animator>()
            .Count(static person => person.Object.FindDescendant("Snoring") is { IsActive: true }) == 7)
        .Run();

    [Fact]
    public void A_perched_hero_begins_a_stunt_the_way_it_leads()
    {
        var run = new MissionRun();
        run.Begin("QuietPlease")
            .Do("restart, which perches him", () => run.Game.Service<SignalBus>().Fire(new MissionRestartSignal()))
            .Until("he sits above it", () => run.Game is { State: "SittingOnPillar", HasControl: true })
            .Do("start the stunt", () => run.JumpTo("WashingDay"))
            .Until("he plays it", () => run.Name == "WashingDay" && run.Game.State == "Cinematic")
            .Always("he faces the line", 1, () => Vector3.Dot(run.Game.Hero.Body.Forward, Maths.Forward) > 0.99f)
            .Run();
    }

    [Fact]
    public void Every_layout_of_the_night_shift_fits_all_its_places() => Stage.Play(_game.Begin("Night shift").Do("check", () => Assert.All(
        from entry in _game.Service<LevelsGeneratorConfig>().LevelsSet[0].Chains[^1].Entries
        from template in entry.MissionPrefabs
        from place in entry.MissionPoints
        select (Template: template, Place: place),
        drawn =>
        {
            var environment = _game.Service<IMissionEnvironmentFactory>().Create(drawn.Place, Vector3.Zero, [drawn.Template]);
            MissionPlaceAssert.HasRoomForEnemies(environment, Point(drawn.Place));
            MissionPlaceAssert.ShowsItsWin(environment);
            MissionPlaceAssert.KeepsItsMarkers(environment);
            environment.Object.Destroy();
        })));

    [Theory]
    [InlineData("QuietPlease")]
    [InlineData("FogWorks")]
    [InlineData("FirstNight")]
    [InlineData("NightPost")]
    public void A_win_still_shows_if_all_that_it_would_have_changed_is_broken(string mission)
    {
        var run = new MissionRun();
        run.Begin(mission)
            .Do("strike everything", () =>
            {
                List<IDamagable> things = [];
                Environment.Object.CollectInChildren(things);
                things.ForEach(static thing => thing.TakeHit(new DamageObject()));
            })
            .Wait(0.5)
            .Do("win", () => run.Game.Service<SignalBus>().Fire(new CompleteCampaignLevelCheatSignal()))
            .Until("it shows", () => Runtime.Current.Cameras.Active?.Object.Name == "Win shot", within: 2)
            .Expect("cars keep away", () => run.Game.Service<ICarTrafficService>().StopAreas.Any(
                static area => area.Contains(Runtime.Current.Cameras.Output.Position)))
            .Until("it ends", () => Runtime.Current.Cameras.Active?.Object.Name != "Win shot", within: 10)
            .Expect("nobody sees that", () => Runtime.Current.Ui.HidesWorld)
            .Run();
    }

    [Fact]
    public void A_win_beside_something_large_isn_t_hidden_by_it()
    {
        var run = new MissionRun();
        run.Begin("ThinAir")
            .Do("stand between the pipes and the water tower", () => run.Game.Teleport(run.Place + new Vector3(-16f, 0.1f, -4f), Maths.Forward))
            .Wait(0.5)
            .Do("win", () => run.Game.Service<SignalBus>().Fire(new CompleteCampaignLevelCheatSignal()))
            .Until("it shows", () => Runtime.Current.Cameras.Active?.Object.Name == "Win shot", within: 2)
            .Wait(0.2)
            .Screenshot("win")
            .Expect("there is room around the camera", static () => !Runtime.Current.Physics.CheckSphere(
                Runtime.Current.Cameras.Output.Position, 0.9f, Runtime.Current.Cameras.ObstacleLayers, withTriggers: false))
            .Run();
    }

    [Fact]
    public void The_booths_that_get_away_pass_the_hero_wherever_he_has_won()
    {
        var run = new MissionRun();
        run.Begin("OffTheHook")
            .Do("leave the others behind", () => run.Game.Teleport(run.Place - Maths.Right * 35f, Maths.Right))
            .Wait(0.5)
            .Do("win", () => run.Game.Service<SignalBus>().Fire(new CompleteCampaignLevelCheatSignal()))
            .Until("it shows", () => Runtime.Current.Cameras.Active?.Object.Name == "Win shot", within: 2)
            .Wait(0.5)
            .Screenshot("win")
            .Expect("they are three", () => Runtime.Current.Scenes.FindAll<MeshRenderer>().Count(mesh =>
                mesh.Object.Name == nameof(MissionProps.ToyBooth) && Vector3.Distance(mesh.Object.Position, run.Game.Position) < 12f
                && Runtime.Current.Cameras.Output.Shows(mesh.Object.Position)) == 3)
            .Run();
    }

    [Theory]
    [InlineData("NotYours")]
    [InlineData("TopFloor")]
    public void A_win_without_a_picture_of_its_own_shows_the_hero_s_face(string mission)
    {
        var run = new MissionRun();
        var place = Vector3.Zero;
        run.Begin(mission)
            .Do("win", () =>
            {
                place = run.Game.Position;
                run.Game.Service<SignalBus>().Fire(new CompleteCampaignLevelCheatSignal());
            })
            .Until("he looks into the camera", () => Runtime.Current.Cameras.Output is var camera
                && Vector3.Dot(camera.Forward, run.Game.Hero.Body.Forward) < -0.8f
                && camera.Shows(run.Game.Hero.Animator.GetBone(HumanBone.Head)!.Position), within: 2)
            .Expect("he stands where he stood", () => Vector3.Distance(place, run.Game.Position) < 1f)
            .Run();
    }

    [Fact]
    public void The_first_delivery_is_won_by_zipping_from_ring_to_ring()
    {
        var isWon = false;
        var scenario = _game.Begin("Express")
            .Do("start the mission", () => Start(3))
            .Wait(0.1)
            .Until("it runs", () => Mission?.Name == "Express" && _game.HasControl)
            .Do("watch for the win", () => _game.Service<IGameMetricObservable>().Subscribe(
                signal => isWon |= signal.GameMetric is CompleteMissionMetric))
            .Screenshot("pick-up")
            .Do("run straight on", static () => Runtime.Current.Input.Set(Key.W, true))
            .Until("he carries the parcel", () => _game.Hero.Equipment.GetEquipment().Count == 1)
            .Do("stop", static () => Runtime.Current.Input.Set(Key.W, false))
            .Expect("the first ring is ahead", () => Runtime.Current.Cameras.Output.Shows(RingAt(0)))
            .Screenshot("first ring");
        foreach (var ring in Enumerable.Range(0, 5))
        {
            Vector3 Goal() => RingAt(ring);
            scenario
                .Always($"look at ring {ring}", 1, () => _game.LookAt(Goal()))
                .Screenshot($"ring {ring}")
                .Expect("the zip aims at it", () =>
                    Vector3.Distance(_game.Service<IWebPositionProvider>().CurrentZipPoint.Point, Goal()) < 1f)
                .Do("zip", () => GameDriver.Press(Key.E))
                .Wait(0.05)
                .Do("let go", () => GameDriver.Release(Key.E))
                .Until("he arrives", () => isWon || Vector3.Distance(_game.Position, Goal()) < 1f, within: 4);
        }

        Stage.Play(scenario.Until("the mission is won", () => isWon, within: 1));

        Vector3 RingAt(int index) => Point(((DeliveryMissionConfig)Environment.MissionConfig).PathPoints[index].Point).Position;
    }

    [Fact]
    public void Who_can_t_climb_the_arches_of_the_last_delivery_wins_it_from_the_bridges()
    {
        var run = new MissionRun();
        var scenario = run.Begin("LastRound")
            .Until("he carries it", () => run.PlayUntil(run.Game.Hero.State.Attributes.Has(UnitAttributesUtility.InDelivery)), within: 60);
        for (var i = 0; i < 5; i++)
        {
            var arch = Places.Arch(i);
            scenario
                .Do("step below the next one", () => run.Game.Teleport(
                    run.Game.Service<ISpawnPointsProvider>().Get(arch).Position.WithY(0.1f) + Maths.Forward, Maths.Right))
                .Wait(0.3);
        }

        Stage.Play(scenario.Expect("it is won", () => run.State == MissionState.CompleteWithSuccess));
    }

    [Fact]
    public void The_paper_dragon_carries_a_runner_over_the_canal_to_the_market()
    {
        var run = new MissionRun();
        Stage.Play(run.Begin("OtherBank")
            .Do("step up to its tail, well beside the middle", () =>
                run.Game.Teleport(run.Place + new Vector3(-232f, 0f, 12f), Maths.Right))
            .Wait(0.5)
            .Do("run, and do nothing else", static () => GameDriver.Press(Key.W))
            .Until("he jumps off its nose", () =>
            {
                var at = run.Game.Position - run.Place;
                Assert.True(at.X < -222f || at.Y > 0.5f, $"He fell off at {at:0}");
                return at.X > -10f;
            }, within: 32)
            .Until("he lands in the ring, and asks for Dravmor", () => run.State == MissionState.CompleteWithSuccess, within: 16));
    }

    [Fact]
    public void Nobody_runs_through_a_generator()
    {
        var run = new MissionRun();
        var machine = Vector3.Zero;
        Stage.Play(run.Begin("FogWorks")
            .Do("step up to it", () =>
            {
                machine = run.Place + new Vector3(-5f, 0f, 6f);
                run.Game.Teleport(machine - Maths.Forward * 3f, Maths.Forward);
            })
            .Wait(0.2)
            .Do("run at it", static () => GameDriver.Press(Key.W))
            .Always("it stands in the way", 1.5, () => (run.Game.Position - machine).Flat().Length() > 0.6f));
    }

    [Fact]
    public void Fog_thins_with_what_makes_it_and_lifts_with_the_win_before_the_results()
    {
        var run = new MissionRun();
        var (thick, thinner) = (0f, 0f);
        Stage.Play(run.Begin("FogWorks")
            .Do("strike a still", () =>
            {
                thick = Haze;
                Environment.Object.Children.First(static prop => prop.Name == "FogStill")
                    .GetInChildren<IDamagable>()!.TakeHit(new DamageObject());
            })
            .Wait(4.2)
            .Expect("some of the fog has gone", () => (thinner = Haze) < thick)
            .Until("everybody is beaten", () =>
            {
                foreach (var enemy in run.Game.Service<IActiveEnemyProvider>().AliveEnemies.ToArray())
                {
                    enemy.CombatManager.TakeHit(new DamageObject { Data = new DamageData { Damage = 1e6f } });
                }

                return run.State == MissionState.CompleteWithSuccess;
            }, within: 60)
            .Until("it is a clear day", () => Haze < 0.3f && Haze < thinner, within: 4.5)
            .Expect("the last still is looked at", () => Runtime.Current.Cameras.Output.Shows(run.Place + new Vector3(0f, 1f, 11.5f))));
    }

    [Fact]
    public void A_blow_takes_a_toll_booth_off_who_wears_it_and_a_new_try_has_them_all()
    {
        var run = new MissionRun();
        Stage.Play(run.Begin("OffTheHook")
            .Until("four stand on the bridge", () => CountBooths() == 4)
            .Do("go there", () => run.Game.Teleport(run.Place - Maths.Right * 12f, Maths.Right))
            .Wait(1)
            .Do("strike one", () => run.Game.Service<IActiveEnemyProvider>().AliveEnemies[0].CombatManager.TakeHit(
                new DamageObject { Data = new DamageData { Damage = 1f } }))
            .Wait(0.1)
            .Expect("it breaks", () => CountBooths() == 3)
            .Do("start again", () => run.JumpTo("OffTheHook"))
            .Until("all are back", () => run.PlayUntil(CountBooths() == 4), within: 20));

        static int CountBooths() => Runtime.Current.Scenes.FindAll<MeshRenderer>()
            .Count(static mesh => mesh.Object.Name == nameof(MissionProps.ToyBooth));
    }

    private ISpawnPoint Point(SpawnPointId id) => _game.Service<ISpawnPointsProvider>().Get(id);

    private void Start(int level)
    {
        _game.Service<IGameStateStorage>().Get().CampaignProgress.CurrentLevel = level;
        _game.Service<SignalBus>().Fire(new SetMissionCheatSignal(level));
    }

    private void Check() => MissionPlaceAssert.IsPlayable(Environment, _game.Service<ISpawnPointsProvider>(), Mission!.MissionStartPoint);
}
