using System.Collections;
using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Input;
using Skyline.Missions.Phases;
using Skyline.Play.Tests.Skills;
using Skyline.TestSupport;
using Skyline.World.Cars;

namespace Skyline.Play.Tests.Missions;

/// <summary>Missions played by the heroes who neither swing nor run up walls.</summary>
[Trait("Length", "Long")]
public sealed class HeavyHeroMissionScenarios
{
    private readonly MissionRun _run = new();

    private GameDriver Game => _run.Game;

    private CarState? Car => Game.Service<IMissionCarsRepository>().HidingFromChaseCar?.State;

    [Theory]
    [InlineData("Tolvark", "TopFloor")]
    [InlineData("Gromdar", "Express")]
    public void He_wins_a_mission_on_his_own(string hero, string mission) => _run.Begin(mission)
        .Until("he takes over", Become(hero))
        .Until("it is won", () => _run.PlayUntil(_run.State == MissionState.CompleteWithSuccess), within: 240)
        .Expect("by him", () => Game.HeroName == hero)
        .Run();

    [Theory]
    [InlineData("Tolvark")]
    [InlineData("Gromdar")]
    public void He_stops_a_fleeing_car_with_torpedoes_or_by_running_into_it(string hero) => _run.Begin("WrongVan")
        .Until("the car flees", () => _run.PlayUntil(Car?.Velocity > 5f), within: 30)
        .Until("he takes over", Become(hero))
        .Until("it is wrecked", SkillArena.Run(Wreck(hero)), within: 120)
        .Until("the mission is won", () => _run.State == MissionState.CompleteWithSuccess, within: 20)
        .Run();

    private Func<bool> Become(string hero) => SkillArena.Run(new SkillArena(Game).Become(hero));

    private IEnumerable Wreck(string hero)
    {
        for (var car = Car!; !car.IsCrashed;)
        {
            yield return SkillArena.Until(() => car.DistanceToLaneEnd > 45f && car.Velocity > 10f, 30f);
            if (hero == "Tolvark")
            {
                Game.Teleport(car.Position - car.Body.Forward * 12f - car.Body.Right * 3f, car.Body.Forward);
                yield return SkillArena.Seconds(0.5f);
                yield return Enumerable.Range(0, 3).Select(static _ => SkillArena.Push(PadButton.RightTrigger));
                yield return SkillArena.Seconds(3f);
            }
            else
            {
                Game.Teleport(car.Position + car.Body.Forward * 44f, -car.Body.Forward);
                Runtime.Current.Input.LeftStick = Vector2.UnitY;
                yield return SkillArena.Until(() => car.IsCrashed, 3f);
                GamepadBot.LetGo();
            }
        }
    }
}
