using Skyline.Engine.Input;
using Skyline.Engine.Running;

namespace Skyline.Engine.Tests.Input;

public class InputSystemTests : GameTest
{
    public InputSystemTests()
    {
        Game.On(FramePhase.StepCallbacks, () => Note("step"));
        Game.On(FramePhase.FrameCallbacks, () => Note("frame"));
    }

    [Fact]
    public void AnEdgeShowsInOneFrameAndInTheNextStep()
    {
        Game.Input.Set(Key.Space, true);
        Frames(1, 0.004f);
        Frames(1, 0.004f);
        Game.Input.Set(Key.Space, false);
        Frames(1, 0.03f);
        Frames(1);
        // Two short frames without a step, then one frame with two steps: the first of them hears of both edges.
        Assert.Equal("frame:down step:down step:up frame:up", Told());
        Assert.False(Game.Input.IsDown(Key.Space));
    }

    [Fact]
    public void ATapShorterThanAFrameIsNotLost()
    {
        Game.Input.Set(Key.Space, true);
        Game.Input.Set(Key.Space, false);
        Frames(2);
        Assert.Equal("step:down step:up frame:down frame:up", Told());
    }

    [Fact]
    public void APauseDropsWhatTheNextStepWouldHaveSeen()
    {
        Game.Clock.TimeScale = 0f;
        Game.Input.Set(Key.Space, true);
        Frames(2);
        Game.Clock.TimeScale = 1f;
        Frames(2);
        Assert.Equal("frame:down", Told());
        Assert.True(Game.Input.IsDown(Key.Space));
    }

    private void Note(string moment)
    {
        if (Game.Input.WentDown(Key.Space))
        {
            Story.Add(moment + ":down");
        }

        if (Game.Input.WentUp(Key.Space))
        {
            Story.Add(moment + ":up");
        }
    }
}
