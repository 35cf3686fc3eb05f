/*
 * Checks the coroutine helpers for delays, lerps, flickering, height curves and chains by counting
 * frames of a known length. A coroutine begun outside a frame takes its first step at once, so
 * values of a lerp can appear before the first frame. The tests run frames step by step and
 * compare what the callbacks recorded, in most cases through the story. The pause switch is static
 * and shared by the whole process, so it is reset after each test.
 */
using System.Collections;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.TestSupport;
using Skyline.Utilities.Coroutines;

namespace Skyline.Tests.Utilities.Sequences;

public sealed class CoroutineExtentionTests : GameTest
{
    private sealed class Owner : Component;

    public override void Dispose()
    {
        // A test that failed while paused would otherwise stall the lerps of those after it.
        CoroutineExtention.IsPaused = false;
        base.Dispose();
    }

    /// <summary>Begun before frame 1; frames last 0.1 s and game time runs at half speed.</summary>
    [Theory]
    [InlineData("game time", 4)]
    [InlineData("real time", 2)]
    [InlineData("no frames", 0)]
    [InlineData("three frames", 3)]
    [InlineData("no timer frames", 1)]
    [InlineData("end of frame", 1)]
    [InlineData("container", 4)]
    public void A_delayed_call_comes_on_time(string kind, long frame)
    {
        // -1 stands for never called, since 0 is a valid answer: a wait for no frames calls back
        // before the first one.
        var called = -1L;
        Action call = () => called = Game.Clock.Frame;
        // A frame of 0.1 s moves game time by 0.05 s, so 0.2 s takes four frames in game time and
        // two in real time. The container also takes four and so counts game time.
        Game.Clock.TimeScale = 0.5f;
        // This helper starts its own coroutine, so there is nothing to hand to the game as with
        // the others.
        if (kind == "container")
        {
            CoroutineExtention.WaitAndStartInContainer(0.2f, call);
        }
        else
        {
            Game.Coroutines.Start(kind switch
            {
                "game time" => CoroutineExtention.WaitAndStart(0.2f, call),
                "real time" => CoroutineExtention.WaitForRealTimeAndStart(0.2f, call),
                "no frames" => CoroutineExtention.WaitForFramesAndStart(0, call),
                "three frames" => CoroutineExtention.WaitForFramesAndStart(3, call),
                "no timer frames" => CoroutineExtention.WaitForTimerFrameAndStart(0, call),
                _ => CoroutineExtention.WaitForEndOfFrameAndStart(call),
            });
        }

        Frames(6, 0.1f);
        Assert.Equal(frame, called);
    }

    [Fact]
    public void A_lerp_runs_from_exactly_0_to_exactly_1_and_ends_a_frame_later()
    {
        var values = new List<float>();
        var owner = Place<Owner>();
        owner.StartLerp(0.5f, values.Add, () => Story.Add("end"));
        Frames(15, 1f / 30f);
        // 0.5 s are 15 frames of 1/30 s, plus the 0 reported at the start. The first step is
        // (1/30) / 0.5 = 1/15.
        Assert.Equal(16, values.Count);
        Assert.Equal(0f, values[0]);
        Assert.Equal(1f / 15f, values[1], 1e-5f);
        Assert.Equal(1f, values[^1]);
        // The value has reached 1 but the end callback waits for the next frame, so the last value
        // can be seen before the end is acted on.
        Assert.Equal("", Told());

        Frames(3);
        Assert.Equal("end", Told());
        Assert.Equal(16, values.Count);
    }

    [Fact]
    public void A_lerp_without_duration_is_1_at_once()
    {
        Place<Owner>().StartLerp(0f, t => Story.Add($"{t}"), () => Story.Add("end"));
        // With no duration there is no 0 and no division by it: 1 is the sole value, and the end
        // still comes a frame later.
        Assert.Equal("1", Told());
        Frames(1);
        Assert.Equal("end", Told());
    }

    [Fact]
    public void Paused_frames_are_neither_reported_nor_counted()
    {
        CoroutineExtention.IsPaused = true;
        Place<Owner>().StartLerp(0.2f, t => Story.Add($"{t:0.0}"));
        Frames(5, 0.1f);
        // Begun during a pause, the lerp holds back even its opening 0.
        Assert.Equal("", Told());

        CoroutineExtention.IsPaused = false;
        Frames(2, 0.1f);
        CoroutineExtention.IsPaused = true;
        Frames(5, 0.1f);
        CoroutineExtention.IsPaused = false;
        Frames(5, 0.1f);
        // A frame of 0.1 s is half of 0.2 s. The pause between 0.5 and 1.0 lasts longer than the
        // whole lerp, so counting it would skip ahead.
        Assert.Equal("0.0 0.5 1.0", Told());
    }

    [Fact]
    public void An_end_of_frame_lerp_reports_before_and_after_rendering()
    {
        Game.Coroutines.Start(
            CoroutineExtention.EndOfFrameLerp(0.1f, t => Story.Add($"{Game.Clock.Frame}:{t:0.0}"), () => Story.Add("end")));
        Frames(4, 0.05f);
        // Within a frame the value of the previous one is reported again before it moves on: frame
        // 1 tells 0.0 and then 0.05 / 0.1 = 0.5. The end follows the repeated 1.0 in frame 3.
        Assert.Equal("0:0.0 1:0.0 1:0.5 2:0.5 2:1.0 3:1.0 end", Told());
    }

    [Fact]
    public void Renderers_flicker_and_stay_visible()
    {
        var mesh = Place<MeshRenderer>();
        var gone = Place<MeshRenderer>();
        var seen = new List<bool>();

        // However long the game has run, it must not turn into a strobe light.
        Frames(600, 0.1f);
        Game.Coroutines.Start(CoroutineExtention.FlickerCoroutine([mesh, gone], 0.5f, 1f, () => Story.Add("end")));
        // Destroyed after the flicker has begun, so the coroutine must cope with a renderer that
        // disappears while in use.
        gone.Object.Destroy();
        for (var frame = 0; frame < 89; frame++)
        {
            Frames(1);
            seen.Add(mesh.IsVisible);
        }

        Assert.Equal("", Told());
        // Pairs each frame with the one after it and counts the changes of visibility.
        Assert.Equal(7, seen.Zip(seen.Skip(1)).Count(static pair => pair.First != pair.Second));
        Frames(3);
        Assert.True(mesh.IsVisible);
        Assert.Equal("end", Told());

        Game.Coroutines.Start(CoroutineExtention.FlickerCoroutine([], 0f, 1f, () => Story.Add("end")));
        Frames(1);
        Assert.Equal("end", Told());
    }

    [Fact]
    public void An_object_follows_the_height_curve_and_keeps_its_horizontal_motion()
    {
        var body = Place<Owner>().Object;
        body.Position = new(1f, 10f, 0f);
        Game.Coroutines.Start(CoroutineUtility.MoveYAxis(body, 0f, 4f, Curve.Constant(1f)));
        // With no duration the object is not moved, although the curve is 1 throughout.
        Assert.Equal(10f, body.Position.Y);

        Game.Coroutines.Start(CoroutineUtility.MoveYAxis(body, 0.4f, 4f, Curve.Linear((0f, 0f), (1f, 1f))));
        Frames(1, 0.1f);
        // A quarter of the duration gives 10 + 4 * 0.25 = 11.
        Assert.Equal(11f, body.Position.Y, 1e-4f);
        body.Position += new System.Numerics.Vector3(5f, 0f, 0f);
        Frames(5, 0.1f);
        // The shift by 5 survives because just the height is written. The height ends at 13, the
        // value for 0.3 s of the 0.4 s.
        Assert.Equal(new(6f, 13f, 0f), body.Position);
    }

    [Fact]
    public void Chained_coroutines_run_in_order()
    {
        var sentence = Place<Owner>().SequenceCoroutine()
            .ThenWait(0.1f, () => Story.Add("waited"))
            .ThenLerp(0.1f, t => Story.Add($"{t:0}"))
            .Then(Last())
            .Start();
        // One frame for the wait, one for the lerp and one more because a lerp ends a frame after
        // reaching 1.
        Frames(3, 0.1f);

        Assert.Equal("waited 0 1 last", Told());
        Assert.False(sentence.IsRunning);

        IEnumerator Last()
        {
            Story.Add("last");
            yield break;
        }
    }
}
