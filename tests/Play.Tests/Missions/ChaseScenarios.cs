using System.Collections;
using System.Numerics;
using System.Text.RegularExpressions;
using Skyline.Combat.Damage;
using Skyline.Content.Ui.Hud.Missions;
using Skyline.Engine.Cameras;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Diagnostics;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Desktop;
using Skyline.Engine.Input;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenarios;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Missions.Flow;
using Skyline.Missions.Phases;
using Skyline.Play.Tests.Hud;
using Skyline.Play.Tests.Skills;
using Skyline.Presentation.Cameras;
using Skyline.TestSupport;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud.QuickTimeEvents;
using Skyline.Units.Player;
using Skyline.Utilities.Geometry;
using Skyline.World.Cars;

namespace Skyline.Play.Tests.Missions;

/// <summary>Plays the car chases.</summary>
[Trait("Length", "Long")]
public sealed class ChaseScenarios
{
    private readonly MissionRun _run = new();

    private GameDriver Game => _run.Game;

    private IMissionCarsRepository Cars => Game.Service<IMissionCarsRepository>();

    private CarState Car => Cars.HidingFromChaseCar!.State;

    private int Buttons => Game.Service<IPopupProvider>().Get<QuickTimeEventsPopupViewModel>().Buttons.Count;

    private bool IsAimLocked => Game.Hero.State.DisableMovementInput && Runtime.Current.Clock.TimeScale < 0.5f;

    private static bool IsCameraTaken => Runtime.Current.Scenes.FindAll<FramingCamera>().Any(static camera => camera.Priority >= 500);

    private static string[] Advice =>
        [.. Runtime.Current.Scenes.FindAll<ChaseAdvice>().Where(static each => each.Plate.IsActive).Select(static each => $"{each.Hero}")];

    private static List<SceneObject> LooseParts =>
        [.. Runtime.Current.Scenes.FindAll<MeshRenderer>().Select(static mesh => mesh.Object).Where(static part => part.Name == "Loose part")];

    private bool IsBackInPlay => Runtime.Current.Clock.TimeScale == 1f
        && Game.Hero.State is { DisableMovementInput: false, IsCinematicPlaying: false }
        && !IsCameraTaken;

    [Theory]
    [InlineData("NoToll")]
    [InlineData("NotAtHome")]
    public void A_chase_is_won_by_hand_and_its_cars_keep_to_the_road(string mission) => Stage.Play(Begin(mission)
        .Until("he holds the car", () => KeepToTheRoad() && _run.PlayUntil(Buttons > 0), within: 200)
        .Do("look elsewhere, as after a corner", LookAside)
        .Until("it slows", () => _run.PlayUntil(Car.StopForce > 0.4f))
        .Screenshot("holding")
        .Until("it stands", () => _run.PlayUntil(Car.IsCrashed), within: 15)
        .Expect("what was loose on it has come off", () => Car.Body.Children.All(static part => part.Name != "Loose part"))
        .Expect("none of that stops the police", () => LooseParts is { Count: > 0 } parts && Cars.MissionCars.Any(
            car => car.State.HasPursuedCar && !parts.Exists(part => car.Configuration.ObstaclesLayers.Contains(part.Layer))))
        .Wait(0.4)
        .Screenshot("stopped")
        .Always("it stays before his eyes", 1.8, () => Runtime.Current.Cameras.Output.Shows(Car.Position))
        .Until("the mission is won", () => _run.PlayUntil(_run.State == MissionState.CompleteWithSuccess), within: 30)
        .Until("the next one gives him back", () => _run.PlayUntil(Cars.MissionCars.Count == 0 && Game.HasControl && IsBackInPlay), 90));

    [Fact]
    public void After_its_cutscene_the_car_flees_before_his_eyes() => Stage.Play(Begin("NotAtHome")
        .Wait(0.5)
        .Always("it is in the picture", 0.5, () => Runtime.Current.Cameras.Output.Shows(Car.Position)));

    [Fact]
    public void A_lost_event_can_be_tried_again_and_a_restart_in_the_middle_of_one_leaves_nothing()
    {
        var begun = Begin("WrongVan").Expect("no other car is in its way", () =>
            Game.Service<ICarTrafficService>().TrafficCars.All(car => car.State.CurrentRoad != Car.CurrentRoad));
        var lost = Zip(begun, "first")
            .Do("look elsewhere, as after a corner", LookAside)
            .Until("the car gets away", () => IsBackInPlay, within: 10)
            .Expect("at full speed", () => Car.StopForce == 0f && _run.State == MissionState.InProgress)
            .Always("before his eyes", 1, () => Runtime.Current.Cameras.Output.Shows(Car.Position))
            .Wait(1)
            .Screenshot("lost");
        Stage.Play(Zip(lost, "second")
            .Tap(Key.Escape)
            .Wait(6)
            .Screenshot("paused")
            .Expect("a pause doesn't lose it", () => Buttons > 0 && Runtime.Current.Clock.TimeScale == 0f)
            .Tap(Key.Escape)
            .Wait(0.2)
            .Expect("it goes on", () => Buttons > 0 && Runtime.Current.Clock.TimeScale > 0f)
            .Do("restart", () => Game.Service<SignalBus>().Fire(new MissionRestartSignal()))
            .Until("the buttons are gone", () => _run.PlayUntil(Buttons == 0 && Game.HasControl && IsBackInPlay), within: 15)
            .Until("a new car flees", () => Cars.MissionCars.Count == 2 && Car.Velocity > 5f));
    }

    [Fact]
    public void The_police_stop_for_a_hero_in_their_way_and_catch_up_afterwards()
    {
        CarState police = null!;
        var place = Vector3.Zero;
        Stage.Play(Begin("WrongVan")
            .Do("see who follows", () => police = Cars.MissionCars.Single(static car => car.State.HasPursuedCar).State)
            .Until("they begin a long straight", () => police.DistanceToLaneEnd > 45f && police.Velocity > 10f && Lead() > 26f, within: 60)
            .Do("stand between them", () =>
            {
                Game.Teleport(police.Position + police.Body.Forward * 20f, -police.Body.Forward);
                place = Game.Position;
            })
            .Always("he isn't pushed", 6, () => Vector3.Distance(Game.Position, place) < 1f)
            .Always("they stand still", 3, () => police.Velocity == 0f)
            .Screenshot("in the way")
            .Do("make way", () => Game.Teleport(place + police.Body.Right * 12f, police.Body.Forward))
            .Until("they drive on", () => police.Velocity > 5f, within: 5)
            .Until("they have caught up", () => Lead() < 45f, within: 100));

        float Lead() => Vector3.Distance(police.Position, Car.Position);
    }

    [Theory]
    [InlineData("Valdric")]
    [InlineData("Tolvark")]
    [InlineData("Gromdar")]
    public void A_chase_is_won_by_wrecking_the_car(string hero)
    {
        Stage.Play(Begin("NoToll")
            .Do("hire him", () => Game.Hire(new CharacterId(hero)))
            .Until("he plays", () => Game.HeroName == hero || Select())
            .Do("attack", () => Runtime.Current.Coroutines.Start(hero == "Gromdar" ? Ram() : Shoot()))
            .Until("the car is hit", () => Car.Health.Value < Car.MaxHealth, within: 40)
            .Wait(0.3)
            .Screenshot($"{hero} hits")
            .Until("the mission is won", () => _run.State == MissionState.CompleteWithSuccess, within: 90)
            .Expect("the camera is free", () => !IsCameraTaken));

        bool Select()
        {
            Game.Service<IHeroesSquadService>().TrySelectMember(new CharacterId(hero));
            return false;
        }
    }

    [Fact]
    public void A_hero_who_cannot_stop_the_car_is_told_to_hand_over() => Stage.Play(Begin("NoToll")
        .Until("Quillon takes over", SkillArena.Run(new SkillArena(Game).Become("Quillon")))
        .Until("he is told", static () => Advice is ["Quillon"], within: 2)
        .Wait(0.5)
        .Screenshot("advice")
        .Until("Velkar takes over", SkillArena.Run(new SkillArena(Game).Become("Velkar")))
        .Until("the advice is gone", static () => Advice is [], within: 2));

    [Fact]
    public void A_campaign_chase_reports_how_the_player_closes_in()
    {
        List<string> events = [];
        Log.Written += Hear;
        try
        {
            Stage.Play(Approach(Begin("WrongVan")
                    .Do("play it at one of the levels that report", () =>
                    {
                        Game.Service<IGameStateStorage>().Get().CampaignProgress.CurrentLevel = 10;
                        Game.Service<SignalBus>().Fire(new MissionRestartSignal());
                    })
                    .Until("the car flees anew", () => Game.HasControl && Cars.HidingFromChaseCar?.State.Velocity > 5f, within: 15))
                .Do("leave", () => Game.Teleport(Car.Position - Car.Body.Forward * 140f, -Car.Body.Forward))
                .Wait(1));
        }
        finally
        {
            Log.Written -= Hear;
        }

        string[] crossings = ["CarDistanceReached25", "CarDistanceReached50", "CarDistanceReached100"];
        Assert.Equal([.. crossings, "CarLocked", .. crossings, "CarUnlocked"], events);

        void Hear(LogLevel level, string line) =>
            events.AddRange(Regex.Matches(line, @"EventName = (Car\w+)").Select(static match => match.Groups[1].Value));
    }

    [Fact]
    public void Whoever_falls_with_his_aim_on_the_car_does_not_lie_in_slow_motion() => Stage.Play(Approach(Begin("WrongVan"))
        .Do("fall", () => Game.Hero.CombatManager.TakeHit(new DamageObject { Data = new DamageData { Damage = 1e6f } }))
        .Wait(0.5)
        .Expect("time runs on and the camera is free", () => Game.IsHeroDead && IsBackInPlay));

    private void LookAside() => Game.Service<ICameraManager>().PlayerCamera.AxisRotations += new Vector2(120f, 0f);

    private IEnumerator Shoot()
    {
        while (Car.Health.Value > 0)
        {
            Game.Teleport(Car.Position - Car.Body.Forward * 10f - Car.Body.Right * 3f, Car.Body.Forward);
            yield return Wait.Seconds(0.3f);
            yield return GamepadBot.Tap(PadButton.RightTrigger);
            yield return Wait.Seconds(2.5f);
        }
    }

    private IEnumerator Ram()
    {
        while (Car.Health.Value > 0)
        {
            if (Car.DistanceToLaneEnd > 40f)
            {
                Game.Teleport(Car.Position + Car.Body.Forward * 45f, -Car.Body.Forward);
                GameDriver.Press(Key.W);
                yield return Wait.Seconds(2.5f);
                GameDriver.Release(Key.W);
            }

            yield return null;
        }
    }

    [Fact]
    public void Valdric_stops_the_car_with_his_shield() => Stage.Play(Begin("WrongVan")
        .Until("he takes over", SkillArena.Run(new SkillArena(Game).Become("Valdric")))
        .Until("his throws wreck it", SkillArena.Run(ThrowShields()), within: 200)
        .Until("the mission is won", () => _run.PlayUntil(_run.State == MissionState.CompleteWithSuccess), within: 30));

    private IEnumerable ThrowShields()
    {
        var car = Car;
        while (car.Health.Value is > 0 and var health)
        {
            yield return SkillArena.Until(() => car.DistanceToLaneEnd > 45f && car.Velocity > 10f, 30f);
            Game.Teleport(car.Position - car.Body.Forward * 12f - car.Body.Right * 3f, car.Body.Forward);
            yield return SkillArena.Until(() => IsAimLocked, 3f);
            yield return SkillArena.Push(PadButton.RightTrigger);
            yield return SkillArena.Seconds(3f);
            Assert.True(car.Health.Value < health, $"The throw leaves the car at {health}.");
        }
    }

    private Scenario Begin(string mission) => _run.Begin(mission)
        .Until("the car flees", () => Cars.HidingFromChaseCar?.State.Velocity > 5f, 30);

    private Scenario Approach(Scenario scenario) => scenario
        .Until("the car begins a long straight", () => Car.DistanceToLaneEnd > 45f && Car.Velocity > 10f, within: 30)
        .Do("stand behind it", () => Game.Teleport(Car.Position - Car.Body.Forward * 12f - Car.Body.Right * 3f, Car.Body.Forward))
        .Until("the aim locks on it", () => IsAimLocked, within: 3);

    private Scenario Zip(Scenario scenario, string name) => Approach(scenario)
        .Wait(0.3)
        .Screenshot($"{name} lock")
        .Do("zip", () => GameDriver.Press(Key.E))
        .Wait(0.05)
        .Do("let go", () => GameDriver.Release(Key.E))
        .Until("he lands on the roof", () => Game.Hero.State.IsCinematicPlaying, within: 4)
        .Wait(0.2)
        .Screenshot($"{name} roof")
        .Wait(0.45)
        .Screenshot($"{name} flip")
        .Until("the event begins", () => Buttons > 0, within: 3)
        .Expect("he skids on the road behind the car", () =>
            MathF.Abs(Game.Position.Y - Car.Position.Y) < 0.1f && Car.Body.ToLocal(Game.Position).Z < -5f);

    private bool KeepToTheRoad()
    {
        foreach (var car in Cars.MissionCars)
        {
            var position = car.State.Position;
            Assert.True(
                GameDriver.Plan.Streets.Any(street => street.Roadway.DistanceTo(position.ToHorizontalVector2()) == 0f)
                || GameDriver.Plan.Crossings.Any(crossing => crossing.Area.DistanceTo(position.ToHorizontalVector2()) == 0f),
                $"{car.Id} left the road at {position:0}");
        }

        return true;
    }
}
