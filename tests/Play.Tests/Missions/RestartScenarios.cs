using Skyline.App.Startup;
using Skyline.Combat.Weapons;
using Skyline.Content.Enemies.Jock;
using Skyline.Content.Missions.Stunts;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Input;
using Skyline.Engine.Scenes;
using Skyline.Guidance;
using Skyline.Metagame.Core.Services;
using Skyline.Missions.Cutscenes;
using Skyline.Missions.Flow;
using Skyline.Play.Tests.Hud;
using Skyline.Skills.Combat.Throws;
using Skyline.TestSupport;
using Skyline.Ui.Framework.Common.Popups;
using Skyline.Ui.Settings;
using Skyline.Units.Presets;
using Skyline.World.Cars;
using Skyline.World.Crowd;

namespace Skyline.Play.Tests.Missions;

/// <summary>What a try leaves behind.</summary>
[Trait("Length", "Long")]
public sealed class RestartScenarios
{
    private readonly MissionRun _run = new();

    public enum Moment
    {
        Try,
        Cutscene,
        Results,
    }

    private static double Now => Runtime.Current.Clock.GameTime;

    private GameDriver Game => _run.Game;

    private bool IsAskedToHoldOn => Game.Service<ITutorialTargetObjectRegistry>().FindTargetObjects(SwingStunt.HoldHint)
        .Any(static hint => hint.IsActiveInScene);

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_next_try_finds_no_flask_no_poison_no_club_and_no_wreck(bool hasFallen)
    {
        _run.Begin("SideEffects")
            .Until("poison lies about", () => _run.PlayUntil(Runtime.Current.Scenes.Find<PoisonField>() is not null), within: 90)
            .Do("wreck a car", () => Game.Service<ICarTrafficService>().TrafficCars[0].State.IsCrashed = true)
            .Do("drop a club, while another is whirled around", () =>
            {
                DropClub();
                DropClub().Object.SetParent(Runtime.Current.Scenes.Add(new SceneObject("Anchor")));
            })
            .Until(
                "the next flask flies",
                () => Find<AbstractThrowableContainer>().Any(static flask => flask.Object.Parent is null), within: 60)
            .Do("try again", () =>
            {
                if (hasFallen)
                {
                    Game.Service<SignalBus>().Fire(new RevivePlayerFailSignal());
                }
                else
                {
                    Game.Service<SignalBus>().Fire(new MissionRestartSignal());
                }
            })
            .Until("the screen is covered", () => !Game.HasControl, within: 2)
            .Wait(1)
            .Until("the new try begins", () => _run.PlayUntil(_run.Name == "SideEffects" && Game.HasControl), within: 40)
            .Expect("no flask flies", static () => Find<AbstractThrowableContainer>().Count == 0)
            .Expect("no poison lies about", static () => Find<PoisonField>().Count == 0)
            .Expect("no club either", static () => Find<WeaponController>().All(static weapon => weapon.IsEquipped))
            .Expect("no wreck either", () => Game.Service<ICarTrafficService>().TrafficCars.All(static car => !car.State.IsCrashed))
            .Run();
    }

    [Theory]
    [InlineData(Moment.Try)]
    [InlineData(Moment.Cutscene)]
    [InlineData(Moment.Results)]
    public void A_game_that_starts_anew_is_left_alone_by_the_one_before(Moment moment)
    {
        (moment switch
        {
            Moment.Try => _run.Begin("NotYours").Do("try again", () => Game.Service<SignalBus>().Fire(new MissionRestartSignal())).Wait(0.2),
            Moment.Cutscene => _run.Start("HeavyGoods")
                .Until("it plays", () => _run.PlayUntil(Game.Service<ICutsceneManager>().CutsceneObject is { IsActive: true }), within: 120),
            _ => _run.Begin("NotYours").Do("win", () => Game.Service<SignalBus>().Fire(new CompleteCampaignLevelCheatSignal())).Wait(1.5),
        })
            .Do("start anew", () => Game.Service<IGameHost>().Restart())
            .Wait(10)
            .Expect("a mission runs", () => _run.State is not null)
            .Run();
    }

    /// <summary>Time that stood still for the hero's prompt goes on as the try ends, and with it his swing.</summary>
    [Fact]
    public void A_try_that_ends_in_a_scripted_swing_leaves_nothing_in_the_city()
    {
        string[] first = [];
        _run.Begin("LateAgain")
            .Do("look around", () => first = LookAround())
            .Do("try again", () => Game.Service<SignalBus>().Fire(new MissionRestartSignal()))
            .Until("he is asked to hold on", () => _run.PlayUntil(IsAskedToHoldOn), within: 60)
            .Wait(1)
            .Do("try again", () => Game.Service<SignalBus>().Fire(new MissionRestartSignal()))
            .Until("the screen is covered", () => !IsAskedToHoldOn, within: 2)
            .Wait(1)
            .Until("the new try begins", () => _run.PlayUntil(Game.HasControl), within: 60)
            .Do("look around", () => Assert.Equal(first, LookAround()))
            .Run();
    }

    /// <summary>The try goes on under the wipe, and brings the HUD back with its pause: at the end of an entrance, for one.</summary>
    [Fact]
    public void Whoever_leaves_or_pauses_during_the_wipe_before_a_new_try_finds_the_game_again()
    {
        var (begin, entrance) = (0.0, 0.0);
        var scenario = _run
            .Begin("NotYours", () => Game.Service<SignalBus>().Subscribe<CampaignMissionPreparedSignal>(() => begin = Now))
            .Do("note how long the entrance took", () => entrance = Now - begin);
        foreach (var (frames, key) in new (int, Key?)[] { (22, null), (14, null), (6, null), (4, Key.Escape) })
        {
            scenario.Do("try again", TryAgain)
                .Until($"{frames} frames of the entrance are left", () => begin > 0 && Now - begin >= entrance - frames / 60.0)
                .Do("try again", TryAgain);
            if (key is { } pause)
            {
                scenario.Wait(0.1).Tap(pause);
            }
            else
            {
                scenario.Do("switch to another window", static () => Runtime.Current.ChangeFocus(false))
                    .Wait(1.5)
                    .Expect("the game waits in sight", static () =>
                        Runtime.Current.Clock.TimeScale == 0f && Find<SettingsPopupView>().Count == 1 && Find<FadePopupView>().Count == 0)
                    .Do("come back", static () => Runtime.Current.ChangeFocus(true))
                    .Tap(PadButton.South);
            }

            scenario.Until("play goes on", () => Game.HasControl && Find<FadePopupView>().Count == 0);
        }

        scenario.Run();

        void TryAgain()
        {
            begin = 0;
            Game.Service<SignalBus>().Fire(new MissionRestartSignal());
        }
    }

    private WeaponController DropClub()
    {
        Game.Hero.Weapons.EquipWeapon(Game.Service<IUnitsDatabase>().Get(JockDefinition.City).Weapons[0]);
        return Game.Hero.Weapons.DropCurrentWeapon(destroy: false, default, startTriggers: true)!;
    }

    private static List<T> Find<T>() where T : Component => Runtime.Current.Scenes.FindAll<T>();

    /// <summary>All that stands in the city, but for passers-by and cars.</summary>
    private static string[] LookAround() =>
    [
        .. Runtime.Current.Scenes.Current.Roots.Concat(Runtime.Current.Scenes.Persistent.Roots)
            .Where(static thing => thing.IsActive && thing.Get<CityCrowdUnit>() is null && thing.Get<CarController>() is null)
            .Select(static thing => thing.Name).Order(StringComparer.Ordinal),
    ];
}
