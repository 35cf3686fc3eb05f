using System.Collections;
using System.Numerics;
using Skyline.Content.City.Planning;
using Skyline.Content.Enemies.Jock;
using Skyline.Content.Enemies.Punk;
using Skyline.Content.Enemies.Thug;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Input;
using Skyline.Metagame.Core.Identifiers;
using Skyline.TestSupport;
using Skyline.Units;
using Skyline.Utilities.Geometry;

namespace Skyline.Play.Tests.Skills;

/// <summary>Each of the light heroes gets everywhere and wins a fight with nothing bought.</summary>
[Trait("Length", "Long")]
public sealed class HeroTourScenarios
{
    private static readonly Vector2 OtherBank = new(350f, 0f);

    private readonly GameDriver _player = new();

    [Theory]
    [InlineData("Quillon")]
    [InlineData("Valdric")]
    [InlineData("Ylvra")]
    public void The_hero_beats_a_gang_climbs_a_tower_leaves_the_canal_and_hands_over_in_mid_air(string hero)
    {
        var bot = new GamepadBot(_player, new Random(1));
        var tower = GameDriver.Plan.Buildings.Where(static house => house.Height > 90f).MinBy(static house => house.Height)!;
        var foot = tower.Volumes[0].Area;
        IUnit[] gang = [];
        _player.Begin($"{hero}'s tour")
            .Do("hire", () => _player.Hire(new CharacterId(hero)))
            .Until("take over", Finish(() => bot.Become(hero)))
            .Expect("the hero plays", () => _player.HeroName == hero)
            .Do("stand at a crossing", () => _player.Teleport(SkillArena.Center, Maths.Forward))
            .Do("a gang comes", () => gang = _player.SpawnGang(
                SkillArena.Center, ThugDefinition.Red, ThugDefinition.Blue, JockDefinition.City, PunkDefinition.Id))
            .Until("fight", Finish(bot.Fight), within: 90)
            .Expect("it is won", () => !_player.IsHeroDead && gang.All(static enemy => enemy.State.Health.Value <= 0))
            .Until("his last blow is over", () => _player.Skill == "", within: 5)
            .Do("stand below a tower", () => _player.Teleport(new Vector3(foot.Center.X, 0.3f, foot.MinZ - 2f), Maths.Forward))
            .Until("climb", Finish(() => bot.GoTo(tower.Volumes[^1].Area.Center, within: 3f)), within: 60)
            .Expect("on its roof", () => _player.Position.Y > tower.Height - 12f)
            .Do("back to the street", () => _player.Teleport(SkillArena.Center, Maths.Forward))
            .Until("cross to Chinatown", Finish(() => bot.Travel(OtherBank)), within: 300)
            .Expect("there", () => Vector2.Distance(_player.Position.ToHorizontalVector2(), OtherBank) < 90f)
            .Do("fall into the canal", () => _player.Teleport(new Vector3(180f, CityPlan.WaterHeight - 0.3f, 260f), Maths.Forward))
            .Do("let go", GamepadBot.LetGo)
            .Wait(0.2)
            .Until("ashore", () => _player is { Skill: "", State: "Grounded" or "WallRunning" }, within: 15)
            .Expect("out of the water", () => _player.Position.Y > CityPlan.WaterHeight + 0.5f)
            .Do("high above the street", () => _player.Teleport(SkillArena.Center + Maths.Up * 25f, Maths.Forward))
            .Wait(0.2)
            .Until("jump", Finish(static () => GamepadBot.Tap(PadButton.South)))
            .Wait(0.4)
            .Until("call the next hero", Finish(static () => GamepadBot.Tap(PadButton.DirectionRight)))
            .Until(
                "somebody stands", () => _player is { HasControl: true, State: "Grounded" or "SittingCrouch" or "WallRunning" }, within: 20)
            .Expect("upright", () => _player.Hero.Body.Transform!.Up.Y > 0.999f)
            .Run();
    }

    private static Func<bool> Finish(Func<IEnumerator> script)
    {
        Coroutine? playing = null;
        return () => (playing ??= Runtime.Current.Coroutines.Start(script())).State != CoroutineState.Running;
    }
}
