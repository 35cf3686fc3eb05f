using Skyline.Engine.Input;
using Skyline.Presentation.Input;
using Skyline.TestSupport;

namespace Skyline.Tests.Presentation.Input;

public sealed class PointerReleaseTests : GameTest
{
    [Fact]
    public void Escape_frees_the_mouse_until_the_next_click()
    {
        var release = new PointerRelease(Game);
        Click();
        Assert.False(Game.Input.CapturesPointer);

        Game.Input.CapturesPointer = true;
        Game.Input.Set(Key.Escape, true);
        Step();
        Assert.False(Game.Input.CapturesPointer);
        Click();
        Assert.True(Game.Input.CapturesPointer);

        void Click()
        {
            Game.Input.Set(MouseButton.Left, true);
            Step();
            Game.Input.Set(MouseButton.Left, false);
            Step();
        }

        void Step()
        {
            Game.Frame(0.02f);
            release.Tick();
        }
    }
}
