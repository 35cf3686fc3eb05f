/*
 * Checks helpers that limit, cancel or await tasks, and one that applies gravity to a unit for as
 * long as a condition holds. Delays follow the game's clock, so running frames decides when tasks
 * finish and the results can be read without awaiting. The tasks are started first, then frames
 * are run, and the outcome is read from the task itself.
 */
using Skyline.Tests.Units;
using Skyline.TestSupport;
using Skyline.Units;
using Skyline.Units.Bodies;
using Skyline.Utilities.Tasks;
using TaskExtensions = Skyline.Utilities.Tasks.TaskExtensions;

namespace Skyline.Tests.Utilities.Tasks;

public sealed class TaskExtensionsTests : GameTest
{
    [Fact]
    public void A_task_in_time_keeps_its_outcome_and_a_late_one_goes_on_alone()
    {
        var quick = Game.Tasks.Delay(0.1).TimeoutAfter(TimeSpan.FromSeconds(0.5));
        var broken = Task.FromException(new InvalidOperationException("Broken")).TimeoutAfter(TimeSpan.FromSeconds(0.5));
        var slow = Game.Tasks.Delay(0.6);
        var tooSlow = slow.TimeoutAfter(TimeSpan.FromSeconds(0.5));

        // At 0.4 s the quick task is done and the limit of 0.5 s is still ahead. At 0.6 s the
        // limit has passed, and by 0.7 s the slow task has finished by itself, untouched by the
        // timeout.
        Frames(4, 0.1f);
        Assert.True(quick.IsCompletedSuccessfully);
        Assert.Equal("Broken", broken.Exception?.InnerException?.Message);
        Assert.False(tooSlow.IsCompleted);

        Frames(2, 0.1f);
        var error = Assert.IsType<TimeoutException>(tooSlow.Exception?.InnerException);
        Assert.Equal("The operation has timed out.", error.Message);
        Frames(1, 0.1f);
        Assert.True(slow.IsCompletedSuccessfully);
    }

    [Fact]
    public void A_wait_ends_with_the_task_or_the_token_whichever_comes_first()
    {
        using var cancellation = new CancellationTokenSource();
        TaskCompletionSource failing = new(), endless = new();
        // With a token that can never be cancelled the task itself is returned, with no wrapper.
        // The helper is called by its class name because Task has its own WaitAsync, which would
        // win over an extension method.
        Assert.Same(endless.Task, TaskExtensions.WaitAsync(endless.Task, CancellationToken.None));
        var failed = TaskExtensions.WaitAsync(failing.Task, cancellation.Token);
        var cancelled = TaskExtensions.WaitAsync(endless.Task, cancellation.Token);

        failing.SetException(new InvalidOperationException("Broken"));
        Frames(1);
        Assert.Equal(("Broken", false), (failed.Exception?.InnerException?.Message, cancelled.IsCompleted));

        cancellation.Cancel();
        Frames(1);
        Assert.True(cancelled.IsCanceled);
        // A token cancelled beforehand wins even over a task that is already complete.
        Assert.True(TaskExtensions.WaitAsync(Task.CompletedTask, cancellation.Token).IsCanceled);
    }

    [Fact]
    public void A_coroutine_waits_for_a_task_whatever_its_outcome()
    {
        var source = new TaskCompletionSource();
        var waiting = Game.Coroutines.Start(source.Task.WaitForTaskComplete());
        Frames(3);
        Assert.True(waiting.IsRunning);

        source.SetException(new InvalidOperationException());
        Frames(1);
        // The failure of the task does not reach the coroutine, which ends as done. A task that is
        // already finished does not hold it for a single frame.
        Assert.Equal(Skyline.Engine.Coroutines.CoroutineState.Done, waiting.State);
        Assert.False(Game.Coroutines.Start(source.Task.WaitForTaskComplete()).IsRunning);
    }

    [Fact]
    public void Gravity_applies_at_once_and_then_once_a_step_while_asked()
    {
        var falls = new List<float>();
        var body = Dummy.Of<IUnitBody>((nameof(IUnitBody.ApplyGravity), (Action<float>)falls.Add));
        var unit = new StubUnit { Body = body };
        // The condition is asked before the first fall, so a false answer leaves the body
        // untouched and the task is complete on return.
        Assert.True(unit.ApplyGravityUntil(static () => false).IsCompletedSuccessfully);
        Assert.Empty(falls);

        var asked = 0;
        // True for 0, 1 and 2 and false on the fourth question, which makes three falls.
        var falling = unit.ApplyGravityUntil(() => asked++ < 3);
        Assert.Single(falls);
        Frames(1, 0.1f);

        Assert.True(falling.IsCompletedSuccessfully);
        // One fall came at once and two within the frame of 0.1 s. They last FrameTime and not
        // 0.1, so gravity goes by fixed steps.
        Assert.Equal([FrameTime, FrameTime, FrameTime], falls);
    }
}
