using Skyline.Engine.Core;
using Skyline.Engine.Core.Time;
using Skyline.Engine.Desktop;
using Skyline.Engine.Input;
using Skyline.Engine.Scenarios;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Controls;
using Skyline.Showroom.Gallery;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Play.Tests;

public sealed class GalleryScenarios(VirtualScreen screen) : IClassFixture<VirtualScreen>
{
    private static Runtime Game => Runtime.Current;

    [Fact]
    public void Screens_and_popups_open_and_go_back_in_order() => Stage.Play(Walk());

    [Fact]
    [Trait("Length", "Long")]
    public void They_do_the_same_in_the_window()
    {
        Assert.SkipUnless(screen.IsAvailable, "There is neither a display nor Xvfb.");
        using var game = new Runtime(new ManualTimeSource());
        using var window = new GameWindow(game, new WindowSettings { Width = 320, Height = 180, FrameTime = 0.1f, IsSilent = true });
        using var player = new ScenarioPlayer(Walk(), game);
        while (!player.IsOver)
        {
            window.Frame();
        }

        player.ThrowIfFailed();
    }

    private static Scenario Walk()
    {
        var walk = new Scenario("The gallery").Do("open it", static () => { WindowGallery.Open(Game); });
        See("Home Corner", focus: "Play");
        Click("Lists");
        See("Lists Corner", focus: "Carousel");
        Click("Offer");
        See("Settings Corner", focus: "Slider");
        Tap(Key.Escape);
        See("Lists Corner", focus: "Offer");
        Tap(Key.Escape);
        See("Home Corner", focus: "Lists");
        Tap(Key.Down, Key.Down, Key.Down, Key.Enter);
        See("Settings Corner", focus: "Slider");
        Click("Back");
        See("Home Corner", focus: "Settings");
        Tap(Key.Escape);
        See("Home Corner Question", focus: "Stay");
        Click("Lists");
        Tap(Key.Escape);
        See("Home Corner", focus: "Settings");
        Press(PadButton.South);
        See("Settings Corner", focus: "Slider");
        Press(PadButton.East, PadButton.DirectionUp);
        See("Home Corner", focus: "Claim");
        return walk;

        void See(string windows, string focus) => walk.Wait(0.3).Do($"see {windows}", () =>
            Assert.Equal((windows, focus), (Shown(), Game.Ui.Focus?.Object.Name))).Screenshot(windows);

        void Tap(params Key[] keys) => Array.ForEach(keys, key => walk
            .Do($"press {key}", () => Game.Input.Set(key, true)).Do("let go", () => Game.Input.Set(key, false)));

        void Press(params PadButton[] buttons) => Array.ForEach(buttons, button => walk
            .Do($"press {button}", () => Game.Input.Set(button, true)).Do("let go", () => Game.Input.Set(button, false)));

        void Click(string button) => walk
            .Do($"press on {button}", () =>
            {
                var element = Game.Scenes.FindAll<Button>().Single(b => b.Object.Name == button).Element;
                Game.Input.MovePointer(element.ToScreen(element.Rect.Center), default);
                Game.Input.Set(MouseButton.Left, true);
            })
            .Do("let go", static () => Game.Input.Set(MouseButton.Left, false));
    }

    /// <summary>The open windows, from the lowest to the topmost.</summary>
    private static string Shown() => string.Join(' ', Game.Scenes.FindAll<IView>().Cast<Component>()
        .Where(static view => view.Object.Parent?.GetInParents<IView>() is null).Select(static view => view.Object.Name));
}
