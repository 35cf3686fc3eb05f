using Skyline.Presentation.Input;
using Skyline.TestSupport;

namespace Skyline.Tests.Presentation.Input;

public sealed class InputLockerTests : GameTest
{
    [Fact]
    public void A_game_that_is_started_anew_in_a_locked_window_can_be_used()
    {
        Place<InputLocker>().Lock();
        Game.Scenes.Clear();
        Assert.False(Game.Ui.IsLocked);
    }
}
