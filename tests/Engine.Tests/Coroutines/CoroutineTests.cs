/*
 * Checks the coroutine runner: which phase and frame a wait resumes in, how routines nest, and how
 * they end by stopping, failing or losing their owner. A routine runs inside Start up to its first
 * real wait; after that, Frames moves it on. The routines add words to Story, and Told returns and
 * clears them, so tests also call it just to drop the words spoken at the start. The word "never"
 * marks places that must not be reached.
 */
using System.Collections;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Scenes;
using Skyline.TestSupport;

namespace Skyline.Engine.Tests.Coroutines;

public sealed class CoroutineTests : GameTest
{
    /// <summary>
    /// Adds nothing to a component; the tests only need something that can own coroutines.
    /// </summary>
    private sealed class Owner : Component;

    [Fact]
    public void The_first_step_runs_in_the_start_call_and_routines_without_waits_cost_no_frame()
    {
        // Say ends without waiting, whether it is yielded directly or started first, so a to d are
        // told within this call. WaitAndSay gives one frame away, and then e, f and g follow in a
        // single frame.
        Game.Coroutines.Start(Outer());
        Assert.Equal("a b c d", Told());
        Frames(1);
        Assert.Equal("e f g", Told());

        IEnumerator Outer()
        {
            Story.Add("a");
            yield return Say("b");
            yield return Game.Coroutines.Start(Say("c"));
            Story.Add("d");
            yield return WaitAndSay("e");
            Story.Add("f");
            yield return Say("g");
        }

        IEnumerator WaitAndSay(string word)
        {
            yield return null;
            Story.Add(word);
        }
    }

    /// <summary>Begun in the frame callbacks of frame 1; frames last 0.1 s, so that each holds 6 steps.</summary>
    [Theory]
    [InlineData("next frame", "FrameWaits 2, step 12")]
    [InlineData("0 seconds", "FrameWaits 2, step 12")]
    [InlineData("0.25 seconds", "FrameWaits 4, step 24")]
    [InlineData("0.25 real seconds", "FrameWaits 4, step 24")]
    [InlineData("step", "StepWaits 2, step 7")]
    [InlineData("end of frame", "EndOfFrame 1, step 6")]
    [InlineData("condition", "FrameWaits 3, step 18")]
    [InlineData("task", "FrameWaits 3, step 18")]
    [InlineData("sequence", "FrameWaits 3, step 18")]
    public void A_wait_resumes_in_its_phase(string kind, string expected)
    {
        Game.On(Skyline.Engine.Core.FramePhase.FrameCallbacks, () =>
        {
            // The callback runs each frame, but the waiter may start only once. At this point the
            // 6 steps of frame 1 are over, so the next step is number 7, in frame 2.
            if (Game.Clock.Frame == 1)
            {
                Game.Coroutines.Start(Waiter());
            }
        });
        Frames(5, 0.1f);
        Assert.Equal(expected, Told());

        IEnumerator Waiter()
        {
            // The wait of 0.25 s has counted 0.1, 0.2 and 0.3 s after frames 2, 3 and 4, so it
            // ends in frame 4. Pause(2) gives away two frames and its waiter goes on in the same
            // frame 3. Waiting for the next frame through a task ends in frame 3 too, one frame
            // later than a plain null.
            yield return kind switch
            {
                "next frame" => null,
                "0 seconds" => Wait.Seconds(0),
                "0.25 seconds" => Wait.Seconds(0.25),
                "0.25 real seconds" => Wait.RealSeconds(0.25),
                "step" => Wait.Step,
                "end of frame" => Wait.EndOfFrame,
                "condition" => Wait.Until(() => Game.Clock.Frame >= 3),
                "task" => Game.Tasks.NextFrame(),
                _ => Game.Coroutines.Start(Pause(2)),
            };
            Story.Add($"{Game.Phase} {Game.Clock.Frame}, step {Game.Clock.Step}");
        }
    }

    [Fact]
    public void Scaled_waits_stand_still_with_the_time_scale_and_real_ones_go_on()
    {
        Game.Clock.TimeScale = 0f;
        Game.Coroutines.Start(After(Wait.Seconds(0.1), "game"));
        Game.Coroutines.Start(After(Wait.RealSeconds(0.1), "real"));
        Game.Coroutines.Start(After(Wait.Step, "step"));
        // Thirty frames are half a real second, plenty for the real wait, but at scale 0 there is
        // neither game time nor a step.
        Frames(30);
        Assert.Equal("real", Told());
        // Each frame now brings 2/60 s of game time: the first already holds a step, and three
        // together make up the 0.1 s of the scaled wait.
        Game.Clock.TimeScale = 2f;
        Frames(1);
        Assert.Equal("step", Told());
        Frames(2);
        Assert.Equal("game", Told());
    }

    [Fact]
    public void Stopping_from_inside_finishes_the_step_and_runs_finally_blocks_innermost_first()
    {
        // Declared before the start because Inner reads it. It is still null during the first
        // step, which runs inside Start, so Inner waits a frame before it stops the coroutine.
        Coroutine? own = null;
        own = Game.Coroutines.Start(Outer());
        Frames(1);
        Assert.Equal("stopping rest inner outer", Told());
        Assert.Equal(CoroutineState.Stopped, own.State);
        Frames(2);
        Assert.Empty(Story);

        IEnumerator Outer()
        {
            try
            {
                yield return Inner();
                Story.Add("never");
            }
            finally
            {
                Story.Add("outer");
            }
        }

        IEnumerator Inner()
        {
            try
            {
                yield return null;
                Story.Add("stopping");
                own!.Stop();
                Story.Add("rest");
                // Say only creates its iterator here. Its body would run when the runner steps it,
                // which a stopped coroutine no longer does.
                yield return Say("never");
            }
            finally
            {
                Story.Add("inner");
            }
        }
    }

    [Fact]
    public void A_coroutine_can_replace_itself_and_its_siblings()
    {
        var owner = Place(new Owner());
        owner.StartCoroutine(Repeat("beside"));
        owner.StartCoroutine(Replace());
        Told();
        Frames(1);
        // "beside" was started first and so still speaks in this frame before it is stopped. The
        // new routine speaks inside its own start call, hence "new" before "rest".
        Assert.Equal("beside new rest", Told());
        Frames(2);
        Assert.Equal("new new", Told());

        IEnumerator Replace()
        {
            yield return null;
            // Stops the running routine as well: it finishes this step up to the next yield and
            // does not come back.
            owner.StopAllCoroutines();
            owner.StartCoroutine(Repeat("new"));
            Story.Add("rest");
            yield return null;
            Story.Add("never");
        }
    }

    [Fact]
    public void A_loop_that_asks_for_its_waits_again_and_again_leaves_no_garbage()
    {
        Game.Coroutines.Start(Loop());

        // Twenty frames are a third of a second, so waits of 0.05 s end several times in the
        // measured run. The test therefore covers asking for new waits, not just waiting.
        Assert.Equal(0, Garbage.Of(() => Frames(20)));

        static IEnumerator Loop()
        {
            while (true)
            {
                yield return Wait.Seconds(0.05f);
                yield return Wait.RealSeconds(0.05f);
            }
        }
    }

    [Fact]
    public void A_failure_is_logged_once_and_ends_only_those_that_wait_for_it()
    {
        using var log = new LogLines();
        var failing = Game.Coroutines.Start(Fail());
        var waiting = Game.Coroutines.Start(WaitFor(failing, "never"));
        var bereft = Game.Coroutines.Start(WaitFor(FailAsync(), "never"));
        var asking = Game.Coroutines.Start(After(Wait.Until(static () => throw new InvalidOperationException("bad question")), "never"));
        var other = Game.Coroutines.Start(Repeat("on"));
        Told();
        Frames(2);
        Assert.Equal("cleaned on on", Told());
        // Four coroutines fail but there are only three causes: the exception in Fail, the failed
        // task and the throwing condition. The one that waits for the failing coroutine fails with
        // it and adds no log line of its own.
        Assert.All([failing, waiting, bereft, asking], static sequence => Assert.Equal(CoroutineState.Failed, sequence.State));
        Assert.True(other.IsRunning);
        Assert.Equal(3, log.Count);
        Assert.Contains(nameof(Fail), log[0]);

        async Task FailAsync()
        {
            await Game.Tasks.NextFrame();
            throw new InvalidOperationException("failed task");
        }
    }

    [Fact]
    public void Waiting_for_a_stopped_coroutine_resumes_on_the_next_tick()
    {
        var inner = Game.Coroutines.Start(Pause(100));
        var outer = Game.Coroutines.Start(WaitFor(inner, "after"));
        // Stop must not resume the waiter inside this call, hence the empty story. A stopped
        // routine counts as an end and not as a failure, so the waiter finishes as Done.
        inner.Stop();
        Assert.Empty(Story);
        Frames(1);
        Assert.Equal("after", Told());
        Assert.Equal(CoroutineState.Done, outer.State);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Owned_coroutines_end_with_their_object_and_unowned_ones_continue(bool destroy)
    {
        var owner = Place(new Owner());
        var own = owner.StartCoroutine(Repeat("own"));
        Game.Coroutines.Start(Repeat("shared"));
        // Disabling the component alone does not end its coroutines; both still speak in the next
        // frame.
        owner.IsEnabled = false;
        Frames(1);
        Assert.Equal("own shared own shared", Told());

        if (destroy)
        {
            owner.Object.Destroy();
        }
        else
        {
            owner.Object.IsActive = false;
        }

        // Checked before any further frame, so the stop has to take effect within the call that
        // destroys or deactivates the object.
        Assert.Equal(CoroutineState.Stopped, own.State);
        Assert.Throws<InvalidOperationException>(() => owner.StartCoroutine(Pause(1)));
        Frames(1);
        Assert.Equal("shared", Told());
    }

    [Fact]
    public void All_that_run_can_be_stopped_at_once()
    {
        Game.Coroutines.Start(Repeat("one"));
        Game.Coroutines.Start(Repeat("two"));
        Told();
        Game.Coroutines.StopAll();
        Frames(1);
        Assert.Empty(Story);
    }

    [Theory]
    [InlineData(nameof(LoopOverRoutines))]
    [InlineData(nameof(StartAgain))]
    public void A_loop_without_waits_is_cut_off_and_named(string loop)
    {
        using var log = new LogLines();
        Game.Coroutines.Start(loop == nameof(StartAgain) ? StartAgain() : LoopOverRoutines());
        Assert.Contains(loop, Assert.Single(log));
        // Cutting off one runaway must leave the runner able to start others.
        Game.Coroutines.Start(Say("fine"));
        Assert.Equal("fine", Told());
    }

    private IEnumerator LoopOverRoutines()
    {
        while (true)
        {
            // Pause(0) ends without a wait, so the loop goes on forever within a single step.
            yield return Pause(0);
        }
    }

    private IEnumerator StartAgain()
    {
        // Each start runs the next one inside its own first step, so the calls nest instead of
        // looping.
        Game.Coroutines.Start(StartAgain());
        yield break;
    }

    private IEnumerator Fail()
    {
        try
        {
            yield return null;
            throw new InvalidOperationException("failed");
        }
        finally
        {
            // Runs as the exception leaves the routine, so "cleaned" appears once, in the frame of
            // the failure.
            Story.Add("cleaned");
        }
    }

    private IEnumerator Say(string word)
    {
        Story.Add(word);
        yield break;
    }

    private IEnumerator Repeat(string word)
    {
        while (true)
        {
            Story.Add(word);
            yield return null;
        }
    }

    private IEnumerator After(Wait wait, string word)
    {
        yield return wait;
        Story.Add(word);
    }

    /// <summary>
    /// Takes an object so that a coroutine as well as a task can be waited for.
    /// </summary>
    private IEnumerator WaitFor(object end, string word)
    {
        yield return end;
        Story.Add(word);
    }

    /// <summary>
    /// Gives away the stated number of frames; with 0 it ends in its first step.
    /// </summary>
    private static IEnumerator Pause(int frames)
    {
        for (var i = 0; i < frames; i++)
        {
            yield return null;
        }
    }

    private T Place<T>(T component) where T : Component
    {
        var thing = new SceneObject("owner");
        thing.Add(component);
        Game.Scenes.Add(thing);
        return component;
    }
}
