using Skyline.Ai;
using Skyline.Combat.Damage;
using Skyline.Combat.Reactions;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Input;
using Skyline.Engine.Scenarios;
using Skyline.Engine.Ui.Elements;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Missions.Cutscenes;
using Skyline.Play.Tests.Hud;
using Skyline.TestSupport;
using Skyline.Ui.Dialogue.Conversations;
using Skyline.Ui.Framework.Common.Popups;
using Skyline.Ui.Hud.Respawn;

namespace Skyline.Play.Tests.Missions;

/// <summary>Whatever a hero meets with in the seconds before a talk or a cutscene: it waits for him, and the mission goes on.</summary>
[Trait("Length", "Long")]
public sealed class EndingScenarios
{
    private const string Banker = "BusinessmanSide";

    private readonly MissionRun _run = new();
    private readonly SideRun _side = new();

    public enum Event
    {
        Fall,
        Throw,
        Swing,
        HeroChange,
        Pause,
    }

    private static bool IsFading =>
        Runtime.Current.Scenes.Find<CinematicFadePopupView>() is { } fade && fade.Object.Require<ElementGroup>().Opacity > 0f;

    [Theory]
    [InlineData(Event.Fall, 0.3)]
    [InlineData(Event.HeroChange, 0.3)]
    public void In_the_fade_to_an_opening_cutscene(Event what, double delay) =>
        Befall(_run.Begin("HeavyGoods").Until("the screen fades", () => _run.PlayUntil(IsFading), within: 120), _run.Game, what, delay)
            .Until("the fight goes on", () => IsHeroAwaited(_run.Game) && _run.PlayUntil(_run.Game.HasControl), within: 60)
            .Run();

    [Theory]
    [InlineData(Event.Fall, 0.6)]
    [InlineData(Event.Throw, 0.1)]
    [InlineData(Event.Pause, 0.6)]
    public void Between_the_last_blow_and_a_closing_cutscene(Event what, double delay)
    {
        var level = () => _run.Game.Service<IGameStateStorage>().Get().CampaignProgress.CurrentLevel;
        var played = 0;
        var scenario = Win(_run.Begin("OverBudget").Do("note the level", () => played = level()), _run.Game, _run.PlayUntil);
        Befall(scenario, _run.Game, what, delay)
            .Until("the mission is won", () => IsHeroAwaited(_run.Game) && _run.PlayUntil(level() > played), within: 90)
            .Run();
    }

    [Theory]
    [InlineData(Event.Fall, 0.6)]
    [InlineData(Event.Swing, 0.1)]
    public void Before_the_banker_comes_running(Event what, double delay)
    {
        var scenario = _side.Begin(Banker).Do("go to the banker", _side.Approach)
            .Until("it starts", () => _side.PlayUntil(_side.Mission is not null && _side.Game.HasControl), within: 30)
            .Do("go to the thieves", _side.Approach);
        Befall(Win(scenario, _side.Game, _side.PlayUntil), _side.Game, what, delay)
            .Until("he is thanked", () => IsHeroAwaited(_side.Game) && _side.PlayUntil(_side.Completed(Banker) == 1), within: 60)
            .Run();
    }

    /// <summary>Fells everybody once the fight has begun.</summary>
    private static Scenario Win(Scenario scenario, GameDriver game, Func<bool, bool> playUntil)
    {
        var enemies = game.Service<IActiveEnemyProvider>;
        return scenario
            .Until(
                "the first blow lands",
                () => playUntil(game.HasControl && enemies().AliveEnemies.Any(LastBlowScenarios.IsHurt)),
                within: 90)
            .Until("all fall", () =>
            {
                enemies().AliveEnemies.ToList().ForEach(LastBlowScenarios.Fell);
                return enemies().AliveEnemies.Count == 0;
            }, within: 30);
    }

    private static Scenario Befall(Scenario scenario, GameDriver game, Event what, double delay)
    {
        scenario.Do("somebody else is there", () => game.Hire(new("Quillon"))).Wait(delay);
        return what switch
        {
            Event.Fall => scenario.Do("he falls", () => Hit(game, 1e6f)),
            Event.Throw => scenario.Do("he is thrown", () => Hit(game, 1f, AllReactions.InFull(new KnockdownReactionData()))),
            Event.Swing => scenario
                .Do("he swings off", () =>
                {
                    game.Hero.Body.Velocity = Maths.Up * 18f;
                    GameDriver.Press(Key.W, Key.Space);
                })
                .Wait(4)
                .Do("and lets go", static () => GameDriver.Release(Key.W, Key.Space)),
            Event.HeroChange => scenario.Tap(Key.One),
            _ => scenario.Tap(Key.Escape).Wait(1).Tap(Key.Escape),
        };
    }

    private static void Hit(GameDriver game, float damage, params UnitReactionData[] reactions) => game.Hero.CombatManager.TakeHit(
        new DamageObject { Data = new DamageData { Damage = damage }, Reactions = new ReactionsDataPack { Reactions = [.. reactions] } });

    /// <summary>Fails if a scene plays over a hero who lies there or is asked how to go on; always true, to stand in a condition.</summary>
    private static bool IsHeroAwaited(GameDriver game)
    {
        var scenes = Runtime.Current.Scenes;
        var isTalking = scenes.Find<ConversationScreenView>() is not null;
        var isPlaying = isTalking || game.Service<ICutsceneManager>().CutsceneObject is { IsActive: true };
        Assert.False((isTalking && game.IsHeroDead) || (isPlaying && scenes.Find<RespawnView>() is not null), "It goes on without him.");
        return true;
    }
}
