using Skyline.Engine.Core;
using Skyline.Engine.Input;
using Skyline.Engine.Ui.Controls;
using Skyline.Presentation.Input;
using Skyline.TestSupport;
using Skyline.Ui.Hud.Respawn;
using static Skyline.Play.Tests.Hud.HudDriver;

namespace Skyline.Play.Tests.Hud;

public sealed class RandomInputScenarios
{
    private static readonly Key[] Keys =
    [
        Key.Escape, Key.Escape, Key.P, Key.Enter, Key.Up, Key.Down, Key.Left, Key.Right, Key.Space, Key.W, Key.E, Key.LeftShift,
        Key.One, Key.Two, Key.Tab,
    ];

    private readonly GameDriver _game = new();

    private static InputSystem Input => Runtime.Current.Input;

    private IInputFocus Focus => _game.Service<IInputFocus>();

    [Theory]
    [Trait("Length", "Long")]
    [InlineData(1)]
    [InlineData(2)]
    public void A_thousand_random_presses_leave_no_pause_lock_or_held_button_behind(int seed)
    {
        var (random, presses, pausedFrames) = (new Random(seed), 0, 0);
        _game.Begin("random presses")
            .Until("press at random", () =>
            {
                Assert.Equal(Focus.IsCaptured, Input.CapturesPointer);
                pausedFrames += Runtime.Current.Clock.TimeScale == 0f ? 1 : 0;
                DisarmLeaving();
                presses += Act(random) ? 1 : 0;
                return presses == 1000;
            }, within: 200)
            .Expect("windows were opened", () => pausedFrames > 100)
            .Do("let go", () => Input.ReleaseAll())
            .Until("back out of all windows", BackOut, within: 20)
            .Do("let go", () => Input.ReleaseAll())
            .Until("the game runs at full speed", () => Runtime.Current.Clock.TimeScale == 1f)
            .Wait(0.1)
            .Expect("nothing is locked or held", () => !Runtime.Current.Ui.IsLocked && Input.CapturesPointer
                && _game.Service<IInputManager>().States.Inputs.Values.All(static action => action.State == ButtonState.None))
            .Play();
    }

    /// <summary>Leaving the game would end the test.</summary>
    private static void DisarmLeaving()
    {
        foreach (var button in Shown<Button>().Where(static button => button.Object.Name == "Leave"))
        {
            button.IsInteractable = false;
        }
    }

    private static bool Act(Random random)
    {
        switch (random.Next(8))
        {
            case 0:
                Input.Set(Keys[random.Next(Keys.Length)], true);
                return true;
            case 1:
                Input.Set(random.GetItems(Enum.GetValues<PadButton>(), 1)[0], true);
                return true;
            case 2 when Shown<Control>() is [_, ..] controls:
                PointAt(controls[random.Next(controls.Length)]);
                Input.Set(MouseButton.Left, true);
                return true;
            case 3 or 4:
                Input.ReleaseAll();
                return false;
            default:
                return false;
        }
    }

    private bool BackOut()
    {
        var isTapFrame = Runtime.Current.Clock.Frame % 30 == 0;
        var key = Shown<RespawnView>().Length > 0 ? Key.Enter : Key.Escape;
        Input.ReleaseAll();
        Input.Set(key, isTapFrame && !Focus.IsCaptured);
        return Focus.IsCaptured && _game.HasControl;
    }
}
