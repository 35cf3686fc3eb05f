/*
 * Checks how key edges reach steps and frames, which run at different rates, and how consuming,
 * pausing, the last used device and scripted input affect them. Callbacks in both phases write
 * each edge of the space key into Story. A frame runs its steps before its frame callback, so step
 * entries come first.
 */
using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Input;
using Skyline.TestSupport;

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
        // The three frames add up to 0.038 s, enough for two steps of 1/60 s. The last frame
        // proves that no edge shows twice.
        Frames(1, 0.03f);
        Frames(1);
        // Two short frames without a step, then one frame with two steps: the first step sees both edges.
        Assert.Equal("frame:down step:down step:up frame:up", Told());
        Assert.False(Game.Input.IsDown(Key.Space));
    }

    [Fact]
    public void ATapShorterThanAFrameIsNotLost()
    {
        Game.Input.Set(Key.Space, true);
        Game.Input.Set(Key.Space, false);
        // Both changes arrive before the first frame, so all four entries come from it and the
        // second adds none.
        Frames(2);
        Assert.Equal("step:down step:up frame:down frame:up", Told());
    }

    [Fact]
    public void AConsumedPressStaysHiddenUntilTheKeyIsPressedAgain()
    {
        Game.Input.Set(Key.Space, true);
        Game.Input.Consume(Key.Space);
        Frames(2);
        Assert.False(Game.Input.IsDown(Key.Space));
        Game.Input.Set(Key.Space, false);
        Frames(2);
        // The release of a consumed press stays hidden too, so nobody sees an end without a
        // beginning.
        Assert.Equal("", Told());

        Game.Input.Set(Key.Space, true);
        Frames(1);
        Assert.Equal("step:down frame:down", Told());
    }

    [Fact]
    public void OnlyDeliberateInputChangesTheLastDevice()
    {
        Game.Input.Set(PadButton.South, true);
        Game.Input.MovePointer(default, new Vector2(2f));
        Frames(1);
        Assert.Equal(InputDeviceKind.Gamepad, Game.Input.LastDevice);

        Game.Input.Set(Key.W, true);
        // Such a slight tilt must not take over from the key, just as the small pointer move above
        // must not.
        Game.Input.LeftStick = new Vector2(0.1f);
        Frames(1);
        Assert.Equal(InputDeviceKind.KeyboardAndMouse, Game.Input.LastDevice);
    }

    [Fact]
    public void APauseDropsWhatTheNextStepWouldHaveSeen()
    {
        Game.Clock.TimeScale = 0f;
        Game.Input.Set(Key.Space, true);
        Frames(2);
        Game.Clock.TimeScale = 1f;
        Frames(2);
        // No step ran during the pause. The press is not delivered late to the steps that follow,
        // although the key still counts as held.
        Assert.Equal("frame:down", Told());
        Assert.True(Game.Input.IsDown(Key.Space));
    }

    [Fact]
    public void AScriptPlaysKeysPointerAndSticksAtTheirFrames()
    {
        // The lines need not be in order of frames, and text after # is ignored.
        new InputScript("""
            1 press W # runs off
            3 tap Space
            3 left-stick 0.5 1
            2 pointer 10 20
            """).Play(Game);
        Frames(1);
        Assert.True(Game.Input.IsDown(Key.W));
        Frames(1);
        Assert.Equal((new Vector2(10f, 20f), new Vector2(10f, 20f)), (Game.Input.Pointer, Game.Input.PointerDelta));
        Frames(3);
        // The scripted tap is released in a later frame than it is pressed, so the frame callback
        // sees the press before any step sees the release.
        Assert.Equal("step:down frame:down step:up frame:up", Told());
        Assert.Equal(new Vector2(0.5f, 1f), Game.Input.LeftStick);
        Assert.Contains("10 jump W", Assert.Throws<FormatException>(() => new InputScript("10 jump W")).Message);
    }

    private void Note(string moment)
    {
        if (Game.Input.WasPressed(Key.Space))
        {
            Story.Add(moment + ":down");
        }

        if (Game.Input.WasReleased(Key.Space))
        {
            Story.Add(moment + ":up");
        }
    }
}
