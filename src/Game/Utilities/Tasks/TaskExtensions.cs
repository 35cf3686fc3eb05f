using Skyline.Engine.Running;

namespace Skyline.Utilities.Tasks;

/// <summary>Waits for tasks in ways of the game's own.</summary>
public static class TaskExtensions
{
    /// <summary>Fails after so much real time; the task itself goes on.</summary>
    /// <exception cref="TimeoutException">The task took too long.</exception>
    public static async Task TimeoutAfter(this Task task, TimeSpan timeout)
    {
        using var timer = new CancellationTokenSource();
        var delay = Runtime.Current.Tasks.RealDelay(timeout.TotalSeconds, timer.Token);
        if (await Task.WhenAny(task, delay) == delay)
        {
            throw new TimeoutException("The operation has timed out.");
        }

        await timer.CancelAsync();
        await task;
    }
}
