using System.Numerics;
using Skyline.App.Startup;
using Skyline.Engine.Core;
using Skyline.Engine.Desktop;
using Skyline.Engine.Input;
using Skyline.Engine.Scenarios;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Engine.Ui.Layout;
using Skyline.Presentation.Input;
using Skyline.TestSupport;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud.Battle;
using Skyline.Ui.Hud.HealthBars;
using Skyline.Ui.Hud.Indicators;
using Skyline.Ui.Hud.Input;
using Skyline.Ui.Hud.SkillButtons;
using Skyline.Ui.Settings;
using Skyline.Units.Player;

namespace Skyline.Play.Tests.Hud;

/// <summary>Finds the HUD's controls and presses them as a player does.</summary>
internal static class HudDriver
{
    private static InputSystem Input => Runtime.Current.Input;

    public static SkillInputView Skill(string family) =>
        Runtime.Current.Scenes.FindAll<SkillInputView>().Single(view => view.Action == family);

    public static T[] Shown<T>() where T : Component => [.. Runtime.Current.Scenes.FindAll<T>()];

    public static void PointAt(Component control) => PointAt(CenterOf(control));

    public static void PointAt(Vector2 position) => Input.MovePointer(position, Vector2.Zero);

    public static Vector2 CenterOf(Component control)
    {
        var element = control.Object.Require<Element>();
        return element.ToScreen(element.Rect.Center);
    }

    /// <summary>No text needs more room than it has, and no button is pushed out of its row.</summary>
    public static void AssertTextsFit(Component window)
    {
        var labels = new List<Label>();
        window.Object.CollectInChildren(labels);
        Assert.All(labels, static label =>
        {
            var (needed, room) = (label.TextSize, label.Element.Size);
            Assert.True(needed.X <= room.X + 2f && needed.Y <= room.Y + 2f, $"'{label.Text}' needs {needed} and has {room}.");
        });
        var buttons = new List<Button>();
        window.Object.CollectInChildren(buttons);
        Assert.All(buttons.Where(static button => button.Object.Parent?.Get<StackLayout>() is not null), static button =>
        {
            // The focused one is drawn larger.
            var area = AreaOf(button.Object);
            var room = AreaOf(button.Object.Parent!).Inflated(area.Width * 0.05f);
            Assert.True(area.X >= room.X && area.Right <= room.Right, $"'{button.Object.Name}' lies at {area}, and its row at {room}.");
        });

        static Rect AreaOf(SceneObject part)
        {
            var element = part.Require<Element>();
            return Rect.Between(element.ToScreen(element.Rect.Min), element.ToScreen(element.Rect.Max));
        }
    }

    public static Scenario Tap(this Scenario scenario, Key key) => scenario.Hold($"{key}", isDown => Input.Set(key, isDown));

    public static Scenario Tap(this Scenario scenario, PadButton button, double seconds = 0.05) =>
        scenario.Hold($"{button}", isDown => Input.Set(button, isDown), seconds);

    public static Scenario Click(this Scenario scenario, Func<Component> control, double seconds = 0.05) => scenario
        .Do("point at the control", () => PointAt(control()))
        .Hold("the mouse button", isDown => Input.Set(MouseButton.Left, isDown), seconds);

    /// <summary>Starts the game anew from what it has saved, and waits until it can be played.</summary>
    public static Scenario Restart(this Scenario scenario, GameDriver game)
    {
        IInputFocus? before = null;
        return scenario
            .Do("restart the game", () =>
            {
                before = game.Service<IInputFocus>();
                game.Service<IGameHost>().Restart();
            })
            .Wait(1)
            .Until("it plays again", () => game.Service<IInputFocus>() is { IsPlaying: true } focus && focus != before, within: 60)
            .Until("the hero has made his entrance", () => game.Service<IPlayerProvider>().Player is { State.IsCinematicPlaying: false })
            .Wait(0.1);
    }

    /// <summary>Whether anything of the HUD is in the picture.</summary>
    public static bool IsHudShown => Shown<BattleScreenView>().Length > 0 || Shown<InputPopupView>().Length > 0
        || Shown<HealthBarSetPopupView>().Length > 0 || Shown<IndicatorsPopupView>().Length > 0;

    /// <summary>Opens a menu, whether or not a key would, and closes it again.</summary>
    public static Scenario VisitMenu(this Scenario scenario, GameDriver game) => scenario
        .Do("open a menu", () => game.Service<IUINavigator>().Show<SettingsPopupViewModel>(asSingle: true))
        .Wait(0.4)
        .Expect("it stops the game and covers the HUD", static () => Runtime.Current.Clock.TimeScale == 0f && !IsHudShown)
        .Do("close it", () => game.Service<IUINavigator>().Back());

    public static Scenario Hold(this Scenario scenario, string what, Action<bool> set, double seconds = 0.05) => scenario
        .Do($"press {what}", () => set(true))
        .Wait(seconds)
        .Do($"release {what}", () => set(false))
        .Wait(0.1);
}
