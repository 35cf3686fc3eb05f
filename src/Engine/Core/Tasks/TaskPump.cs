using System.Collections.Concurrent;
using System.Runtime.InteropServices;
using Skyline.Engine.Core.Diagnostics;
using Skyline.Engine.Coroutines;
using FrameWait = Skyline.Engine.Coroutines.Wait;

namespace Skyline.Engine.Core.Tasks;

/// <summary>A synchronization context that resumes async code on the main thread in a given frame phase.</summary>
public sealed class TaskPump : SynchronizationContext, IDisposable
{
    private readonly record struct Waiter(PendingWait Wait, TaskCompletionSource? Source, CancellationToken Token);

    private readonly ConcurrentQueue<(SendOrPostCallback Callback, object? State)> _posted = new();
    private readonly List<Waiter> _waiters = [];
    private readonly SynchronizationContext? _previous = Current;
    private readonly Runtime _runtime;
    private bool _isDisposed;

    internal TaskPump(Runtime runtime)
    {
        _runtime = runtime;
        InstallOnCurrentThread();
        runtime.On(FramePhase.StepWaits, () => Tick(FramePhase.StepWaits));
        runtime.On(FramePhase.FrameWaits, () => Tick(FramePhase.FrameWaits));
        runtime.On(FramePhase.EndOfFrame, () => Tick(FramePhase.EndOfFrame));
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

    /// <summary>Drops all pending waits, and with them the code that waits: it never goes on.</summary>
    public void StopAll() => CollectionsMarshal.AsSpan(_waiters).Clear();

    public override void Post(SendOrPostCallback d, object? state) => _posted.Enqueue((d, state));

    /// <summary>Cancels all pending waits. The code that waits never goes on, as what it would use has ended too.</summary>
    public void Dispose()
    {
        _isDisposed = true;

        // In this context it would go on at once; out of it, it is posted, and nothing posted runs any more.
        if (Current == this)
        {
            SetSynchronizationContext(_previous);
        }

        for (var i = 0; i < _waiters.Count; i++)
        {
            Take(i)?.TrySetCanceled();
        }
    }

    /// <summary>Makes this the current thread's synchronization context.</summary>
    internal void InstallOnCurrentThread()
    {
        if (Current != this)
        {
            SetSynchronizationContext(this);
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
        if (token.IsCancellationRequested || _isDisposed)
        {
            return Task.FromCanceled(_isDisposed ? new CancellationToken(canceled: true) : token);
        }

        var source = new TaskCompletionSource();
        _waiters.Add(new Waiter(wait.Begin(_runtime.Clock, _runtime.Phase), source, token));
        return source.Task;
    }

    private void Tick(FramePhase moment)
    {
        RunPosted();
        var count = _waiters.Count;
        for (var i = 0; i < count; i++)
        {
            var waiter = _waiters[i];
            if (waiter.Token.IsCancellationRequested)
            {
                Take(i)?.TrySetCanceled(waiter.Token);
            }
            else if (waiter.Source is not null && waiter.Wait.IsDue(_runtime.Clock, moment))
            {
                Resume(i, waiter.Wait.Wait.Condition);
            }
        }

        _waiters.RemoveAll(static waiter => waiter.Source is null);
    }

    private void Resume(int index, Func<bool>? condition)
    {
        try
        {
            if (condition is null || condition())
            {
                Take(index)?.TrySetResult();
            }
        }
        catch (Exception error)
        {
            Take(index)?.TrySetException(error);
        }
    }

    /// <summary>Clears the slot before the task resumes, since the continuation may add waiters or end the game.</summary>
    private TaskCompletionSource? Take(int index)
    {
        var source = _waiters[index].Source;
        _waiters[index] = default;
        return source;
    }

    private void RunPosted()
    {
        for (var count = _posted.Count; count > 0 && _posted.TryDequeue(out var posted); count--)
        {
            try
            {
                posted.Callback(posted.State);
            }
            catch (Exception error)
            {
                Log.Error("Asynchronous code that nobody awaits", error);
            }
        }
    }
}
