using Skyline.App.Startup;
using Skyline.Combat.Damage;
using Skyline.Configuration;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Desktop;
using Skyline.Engine.Input;
using Skyline.Engine.Scenarios;
using Skyline.Engine.Timeline;
using Skyline.Localization;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Districts;
using Skyline.Missions.Flow;
using Skyline.Missions.Flow.Chain;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Input;
using Skyline.Services.Audio;
using Skyline.TestSupport;
using Skyline.Ui.Cutscenes;
using Skyline.Ui.Dialogue;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud;
using Skyline.Ui.Hud.Respawn;
using Skyline.Ui.Progression.Toast;
using Skyline.Ui.Settings;
using Skyline.Ui.Settings.Cameras;
using static Skyline.Play.Tests.Hud.HudDriver;

namespace Skyline.Play.Tests.Hud;

public sealed class SettingsScenarios
{
    private readonly GameDriver _game = new();

    private static bool IsPaused => Runtime.Current.Clock.TimeScale == 0f;

    private static SettingsPopupView Settings => Shown<SettingsPopupView>().Single();

    [Fact]
    public void Settings_made_by_mouse_keys_and_pad_act_at_once_and_survive_a_restart()
    {
        var radius = 0f;
        object? firstRun = null;
        var hello = new LocalizedFrase { DefaultStr = "Hello", Lines = [new StringValue("Привет", SystemLanguage.Russian)] };
        var scenario = _game.Begin("settings")
            .Do("somebody speaks over the radio, and experience is earned", () =>
            {
                _game.Service<SignalBus>().Fire(new WalkieTalkieMessageSignal(hello, hello, Duration: 60f));
                _game.Service<SignalBus>().Fire(new DistrictProgressionExperienceChangedSignal(
                    DistrictId.Business, 0, 10, new ProgressionCounterId("ChestProgressionCounter")));
            })
            .Until("a toast says so", static () => Shown<DistrictProgressionExperienceNotificationView>().Length == 1);
        Stage.Play(Open(scenario)
            .Do("a cutscene was playing", () =>
            {
                var subtitles = _game.Service<IWindowProvider>().GetPopup<CutscenePopupViewModel>(asSingle: true);
                subtitles.Line.Value = _game.Service<LanguageController>().Databases[0].GetFrase("settings.title");
                subtitles.Show.Execute(null);
            })
            .Do("everything fits", () => AssertTextsFit(Settings))
            .Screenshot("settings-en")
            .Click(() => Settings.MusicToggle.Control)
            .Click(() => Settings.CameraSpeedSlider.Slider)
            .Click(() => Settings.CameraSettingsButton)
            .Wait(0.4)
            .Tap(Key.Escape)
            .Wait(0.4)
            .Click(() => Settings.OpenLanguagesButton)
            .Wait(0.4)
            .Tap(PadButton.DirectionDown)
            .Tap(PadButton.DirectionDown)
            .Tap(PadButton.South)
            .Screenshot("settings-languages")
            .Tap(PadButton.East)
            .Wait(0.4)
            .Expect("Back closed only the languages", () => IsPaused && Settings.CurrentLanguageLabel.Text == "Русский")
            .Do("everything fits", () => AssertTextsFit(Settings))
            .Screenshot("settings-ru")
            .Click(() => Settings.CameraSettingsButton)
            .Wait(0.4)
            .Expect("the numbers have changed their language too", static () =>
                Shown<CameraSettingsPopupView>().Single().Mid.RadiusLabel.Text.Contains(','))
            .Do("everything fits", () => AssertTextsFit(Shown<CameraSettingsPopupView>().Single()))
            .Click(() => Shown<CameraSettingsPopupView>()[0].Mid.RadiusSlider)
            .Hold("Right", isDown => Runtime.Current.Input.Set(Key.Right, isDown), 1)
            .Do("note the distance", () => radius = Shown<CameraSettingsPopupView>()[0].Mid.Radius)
            .Screenshot("settings-camera")
            .Expect("the game runs on", static () => !IsPaused)
            .Tap(Key.Escape)
            .Expect("the settings are back", () => IsPaused && Settings.IsRunning)
            .Tap(Key.P)
            .Expect("texts that were read before have changed too", static () =>
                IsRussian(Shown<CutscenePopupView>()[0].LineText) && IsRussian(Shown<DistrictProgressionExperienceNotificationView>()[0].TitleText))
            .Until("the camera backs off", () => _game.Service<ICameraManager>().PlayerCamera.Config.MiddleOrbit.Radius == radius)
            .Expect("the radio changes its language too", static () =>
                Shown<DialoguePopupView>()[0].MessageText.Text.EndsWith("Привет</color>: Привет", StringComparison.Ordinal))
            .Do("restart the game", () =>
            {
                firstRun = _game.Service<IDevelopmentSettings>();
                _game.Service<IGameHost>().Restart();
            })
            .Wait(1)
            .Until("it plays again", () => _game.Service<IDevelopmentSettings>() != firstRun && _game.Service<IInputFocus>().IsPlaying, 60)
            .Do("all was kept", () =>
            {
                Assert.Equal((false, true), (_game.Service<MusicManager>().Enabled, _game.Service<SoundsManager>().Enabled));
                Assert.Equal(0.5f, _game.Service<IDevelopmentSettings>().CameraSensitivity, 0.02f);
                Assert.Equal(SystemLanguage.Russian, LanguageController.Language);
                Assert.Equal(radius, _game.Service<IThirdPersonCameraConfig>().MiddleOrbit.Radius);
            }));
    }

    [Fact]
    public void Losing_focus_pauses_once_and_the_buttons_restart_the_mission_and_leave()
    {
        var restarts = 0;
        var scenario = _game.Begin("pause menu")
            .Do("listen", () => _game.Service<SignalBus>().Subscribe<MissionRestartSignal>(() => restarts++))
            .Do("switch to another window twice", () => Array.ForEach([false, true, false, true], Runtime.Current.ChangeFocus))
            .Wait(0.4)
            .Expect("the game is paused", () => IsPaused && Settings.IsRunning)
            .Tap(PadButton.South)
            .Expect("one press continues", () => !IsPaused && Runtime.Current.Input.CapturesPointer);
        OpenCamera(scenario)
            .Do("switch to another window", static () => Runtime.Current.ChangeFocus(false))
            .Wait(0.1)
            .Expect("the game is paused again", () => IsPaused && Settings.IsRunning)
            .Do("come back", static () => Runtime.Current.ChangeFocus(true))
            .Click(() => Settings.RestartButton)
            .Expect("the mission restarts", () => restarts == 1 && !IsPaused)
            .Until("play goes on", () => _game.Service<IInputFocus>().IsPlaying)
            .Wait(2);
        Open(scenario)
            .Click(() => Settings.LeaveButton)
            .Expect("the game ends", () => Runtime.Current.IsQuitRequested)
            .Run();
    }

    [Fact]
    public void Play_that_begins_while_the_player_is_elsewhere_waits_for_him()
    {
        var game = new GameDriver { PlaysCampaign = true, PlaysOpening = true };
        game.Launch("elsewhere")
            .Do("switch to another window", static () => Runtime.Current.ChangeFocus(false))
            .Until("the game has loaded", () => game.Service<GameOpening>().IsOver, within: 60)
            .Wait(1)
            .Expect("the cutscene waits at its start", static () =>
                IsPaused && Settings.IsRunning && Runtime.Current.Scenes.FindAll<TimelineDirector>().Single().Time == 0f)
            .Do("come back", static () => Runtime.Current.ChangeFocus(true))
            .Wait(0.1)
            .Expect("the cursor is still free", static () => !Runtime.Current.Input.CapturesPointer)
            .Tap(PadButton.South)
            .Expect("one press begins", static () => !IsPaused && Runtime.Current.Input.CapturesPointer)
            .Do("restart the mission and leave meanwhile", () =>
            {
                game.Service<SignalBus>().Fire(new MissionRestartSignal());
                Runtime.Current.ChangeFocus(false);
            })
            .Wait(5)
            .Expect("it waits again", static () => IsPaused && Settings.IsRunning)
            .Tap(PadButton.South)
            .Wait(1)
            .Expect("a gamepad continues from afar", static () => !IsPaused)
            .Run();
    }

    [Fact]
    public void Who_is_knocked_out_while_he_adjusts_the_camera_is_asked_over_it() => OpenCamera(_game.Begin("knocked out"))
        .Do("he falls", () => _game.Hero.CombatManager.TakeHit(new DamageObject { Data = new DamageData { Damage = 1e6f } }))
        .Until("he is asked", static () => Shown<RespawnView>().Length == 1, within: 5)
        .Wait(1)
        .Do("switch to another window and back", static () => Array.ForEach([false, true], Runtime.Current.ChangeFocus))
        .Wait(0.4)
        .Tap(Key.Enter)
        .Until("the next hero has taken over", () => _game is { IsHeroDead: false, HeroName: "Quillon" }, within: 5)
        .Run();

    private static bool IsRussian(LocalizedCanvasTextController text) => text.FraseText!.Text.Any(static letter => letter is >= 'А' and <= 'я');

    private static Scenario OpenCamera(Scenario scenario) => Open(scenario)
        .Click(() => Settings.CameraSettingsButton)
        .Wait(0.4)
        .Expect("the game runs on", static () => !IsPaused);

    private static Scenario Open(Scenario scenario) => scenario.Tap(Key.P).Wait(0.4).Expect("the game is paused", () => IsPaused);
}
