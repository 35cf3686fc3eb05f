/*
 * Checks how awaited game tasks resume: in which phase and frame, on which thread and clock, and
 * what happens on failure, stop and shutdown. Run starts a task at once up to its first wait, and
 * Frames then drives the game by hand. Each resumed part writes phase, frame or name into Story,
 * which Told reads and empties.
 */
using Skyline.TestSupport;

namespace Skyline.Engine.Tests.Core;

public sealed class TaskPumpTests : GameTest
{
    [Fact]
    public void A_task_resumes_on_the_main_thread_in_the_phase_it_waited_for()
    {
        var thread = Environment.CurrentManagedThreadId;
        var worker = new TaskCompletionSource();
        Game.Tasks.Run(Wander(), "wanderer");
        Assert.Equal("start", Told());
        Frames(1);
        Assert.Equal("EndOfFrame:1", Told());
        Frames(3);
        Assert.Equal("StepWaits:2 FrameWaits:3 FrameWaits:4", Told());
        // Completing a task on a foreign thread could continue it there as well; Tell checks that
        // it comes back to the main thread.
        new Thread(worker.SetResult).Start();
        // The thread finishes at a time of its own, so the number of frames is open.
        while (Story.Count == 0)
        {
            Frames(1);
        }

        async Task Wander()
        {
            Story.Add("start");
            await Game.Tasks.EndOfFrame();
            Tell();
            await Game.Tasks.Step();
            Tell();
            // The condition already holds in frame 2, but it is asked for during that frame's
            // step, and the wait ends in frame 3.
            await Game.Tasks.Until(() => Game.Clock.Frame >= 2);
            Tell();
            await Game.Tasks.NextFrame();
            Tell();
            await worker.Task;
            Tell();
        }

        void Tell()
        {
            Assert.Equal(thread, Environment.CurrentManagedThreadId);
            Story.Add($"{Game.Phase}:{Game.Clock.Frame}");
        }
    }

    [Fact]
    public void Delays_follow_their_clocks()
    {
        Game.Clock.TimeScale = 0f;
        Game.Tasks.Run(After(Game.Tasks.Delay(0.05), "game"), "game");
        Game.Tasks.Run(After(Game.Tasks.RealDelay(0.2), "real"), "real");
        // Two frames of 0.1 s complete the real delay of 0.2 s in frame 2, while the game delay
        // gets no time until the scale is 1 again in frame 4.
        Frames(3, 0.1f);
        Assert.Equal("real:2", Told());
        Game.Clock.TimeScale = 1f;
        Frames(1, 0.1f);
        Assert.Equal("game:4", Told());

        async Task After(Task task, string name)
        {
            await task;
            Story.Add($"{name}:{Game.Clock.Frame}");
        }
    }

    [Fact]
    public void A_failure_is_logged_at_once_and_a_cancellation_is_not()
    {
        using var log = new LogLines();
        using var cancelling = new CancellationTokenSource();
        Game.Tasks.Run(Fail(), "the failing one");
        Game.Tasks.Run(Game.Tasks.Until(static () => throw new InvalidOperationException("bad question")), "the asking one");
        Game.Tasks.Run(Game.Tasks.Delay(100, cancelling.Token), "the cancelled one");
        Frames(1);
        // The second part of a log line is the name that was given to Run.
        Assert.Equal(["the failing one", "the asking one"], log.Select(static line => line.Split(": ")[1]));
        cancelling.Cancel();
        Frames(1);
        Assert.Equal(2, log.Count);

        async Task Fail()
        {
            await Game.Tasks.NextFrame();
            throw new InvalidOperationException("failed");
        }
    }

    [Fact]
    public void Whoever_is_stopped_while_he_waits_never_goes_on()
    {
        Game.Tasks.Run(StopTheOthers(), "the first");
        Game.Tasks.Run(Tell("one of the others"), "one of the others");
        Frames(3);
        Assert.Equal("the new one", Told());

        async Task StopTheOthers()
        {
            await Game.Tasks.NextFrame();
            // Both tasks are due in this frame, and the first stops the other before its turn.
            // Waits begun after StopAll work as usual.
            Game.Tasks.StopAll();
            await Tell("the new one");
        }

        async Task Tell(string name)
        {
            await Game.Tasks.NextFrame();
            Story.Add(name);
        }
    }

    [Fact]
    public void The_end_of_the_game_cancels_what_still_waits_and_nothing_goes_on()
    {
        var last = Game.Tasks.Delay(100);
        var goesOn = false;
        _ = GoOn();
        // The base class disposes the game once more after the test, so a second call has to be
        // harmless.
        Game.Dispose();
        Assert.True(last.IsCanceled);
        Assert.True(Game.Tasks.NextFrame().IsCanceled);
        Assert.False(goesOn);

        async Task GoOn()
        {
            // WhenAny completes normally even when its task is cancelled, so only the ended game
            // keeps the next line from running.
            await Task.WhenAny(last);
            goesOn = true;
        }
    }
}
