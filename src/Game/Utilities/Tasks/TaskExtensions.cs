using Skyline.Engine.Core;

namespace Skyline.Utilities.Tasks;

/// <summary>Cancellation and timeouts for tasks.</summary>
public static class TaskExtensions
{
    /// <summary>
    /// Takes on the task's own outcome unless the token fires first. Unlike <see cref="Task.WaitAsync(CancellationToken)"/>,
    /// a token that has fired already wins even over a task that has ended.
    /// </summary>
    public static Task WaitAsync(Task @this, CancellationToken cancellationToken)
    {
        ArgumentNullException.ThrowIfNull(@this, "this");
        return !cancellationToken.CanBeCanceled ? @this
            : cancellationToken.IsCancellationRequested ? Task.FromCanceled(cancellationToken)
            : DoWaitAsync(@this, cancellationToken);
    }

    /// <summary>Takes on the task's own outcome, or fails after so much real time; the task itself then goes on.</summary>
    public static async Task TimeoutAfter(this Task task, TimeSpan timeout)
    {
        using var timer = new CancellationTokenSource();
        var delay = Runtime.Current.Tasks.RealDelay(timeout.TotalSeconds, timer.Token);
        if (await Task.WhenAny(task, delay) == delay)
        {
            await delay;
            throw new TimeoutException("The operation has timed out.");
        }

        timer.Cancel();
        await task;
    }

    private static async Task DoWaitAsync(Task task, CancellationToken cancellationToken)
    {
        using var cancellation = new CancellationTokenTaskSource<object>(cancellationToken);
        await await Task.WhenAny(task, cancellation.Task);
    }
}
