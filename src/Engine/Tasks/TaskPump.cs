using System.Collections.Concurrent;
using Skyline.Engine.Diagnostics;
using Skyline.Engine.Running;
using Skyline.Engine.Sequences;
using FrameWait = Skyline.Engine.Sequences.Wait;

namespace Skyline.Engine.Tasks;

/// <summary>Lets asynchronous code wait for moments of the frame and resumes it there, always on the main thread.</summary>
public sealed class TaskPump : SynchronizationContext, IDisposable
{
    private readonly record struct Waiter(PendingWait Wait, TaskCompletionSource Source, CancellationToken Token);

    private readonly ConcurrentQueue<(SendOrPostCallback Callback, object? State)> _posted = new();
    private readonly List<Waiter> _waiters = [];
    private readonly SynchronizationContext? _previous;
    private readonly Runtime _runtime;

    internal TaskPump(Runtime runtime)
    {
        _runtime = runtime;
        _previous = Current;
        SetSynchronizationContext(this);
        runtime.On(FramePhase.StepWaits, () => Walk(FramePhase.StepWaits));
        runtime.On(FramePhase.FrameWaits, () => Walk(FramePhase.FrameWaits));
        runtime.On(FramePhase.EndOfFrame, () => Walk(FramePhase.EndOfFrame));
    }

    public Task NextFrame(CancellationToken token = default) => For(FrameWait.NextFrame, token);

    public Task Step(CancellationToken token = default) => For(FrameWait.Step, token);

    public Task EndOfFrame(CancellationToken token = default) => For(FrameWait.EndOfFrame, token);

    /// <summary>Game seconds; they stand still while the time scale is 0.</summary>
    public Task Delay(double seconds, CancellationToken token = default) => For(FrameWait.Seconds(seconds), token);

    public Task RealDelay(double seconds, CancellationToken token = default) => For(FrameWait.RealSeconds(seconds), token);

    public Task Until(Func<bool> condition, CancellationToken token = default) => For(FrameWait.Until(condition), token);

    /// <summary>Starts a task that nobody awaits: a failure is logged at once, a cancellation is no error.</summary>
    public void Run(Task task, string what) => _ = Watch(task, what);

    public override void Post(SendOrPostCallback d, object? state) => _posted.Enqueue((d, state));

    public void Dispose()
    {
        _waiters.Clear();
        if (Current == this)
        {
            SetSynchronizationContext(_previous);
        }
    }

    private static async Task Watch(Task task, string what)
    {
        try
        {
            await task;
        }
        catch (OperationCanceledException)
        {
        }
        catch (Exception error)
        {
            Log.Error(what, error);
        }
    }

    private Task For(FrameWait wait, CancellationToken token)
    {
        if (token.IsCancellationRequested)
        {
            return Task.FromCanceled(token);
        }

        var source = new TaskCompletionSource();
        _waiters.Add(new Waiter(wait.Begin(_runtime.Clock, _runtime.Phase), source, token));
        return source.Task;
    }

    private void Walk(FramePhase moment)
    {
        while (_posted.TryDequeue(out var posted))
        {
            posted.Callback(posted.State);
        }

        var count = _waiters.Count;
        for (var i = 0; i < count; i++)
        {
            var waiter = _waiters[i];
            if (waiter.Source is null)
            {
                continue;
            }

            if (waiter.Token.IsCancellationRequested)
            {
                _waiters[i] = default;
                waiter.Source.TrySetCanceled(waiter.Token);
            }
            else if (waiter.Wait.IsOver(_runtime.Clock, moment))
            {
                // Cleared before it resumes: what follows may walk this list again.
                _waiters[i] = default;
                waiter.Source.TrySetResult();
            }
        }

        _waiters.RemoveAll(static w => w.Source is null);
    }
}
