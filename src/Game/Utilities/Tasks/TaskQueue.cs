using Skyline.Engine.Core.Diagnostics;
using Skyline.Engine.Core.Tasks;

namespace Skyline.Utilities.Tasks;

/// <summary>Runs asynchronous jobs one at a time, in order. A job that fails is logged and doesn't hold up the next.</summary>
public sealed class TaskQueue(TaskPump tasks)
{
    private readonly Queue<(Func<Task> Job, string Name)> _jobs = [];
    private bool _isRunning;

    /// <summary>Starts the job within the call if the queue is idle.</summary>
    public void Enqueue(Func<Task> job, string name)
    {
        _jobs.Enqueue((job, name));
        if (!_isRunning)
        {
            tasks.Run(RunAll(), name);
        }
    }

    private async Task RunAll()
    {
        _isRunning = true;
        while (_jobs.TryDequeue(out var next))
        {
            try
            {
                await next.Job();
            }
            catch (OperationCanceledException)
            {
                // The game is shutting down.
                _jobs.Clear();
            }
            catch (Exception error)
            {
                Log.Error(next.Name, error);
            }
        }

        _isRunning = false;
    }
}
