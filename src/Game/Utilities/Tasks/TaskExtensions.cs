using Skyline.Engine.Running;

namespace Skyline.Utilities.Tasks;

/// <summary>Bounds how long the game waits for a task.</summary>
public static class TaskExtensions
{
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
}
