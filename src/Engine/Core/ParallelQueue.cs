using System.Collections.Concurrent;

namespace Skyline.Engine.Core;

/// <summary>
/// Work of one frame that other cores begin while the calling thread still adds to it. Waking them takes time, and they may be busy:
/// whoever needs the results helps.
/// </summary>
internal sealed class ParallelQueue : IThreadPoolWorkItem
{
    private readonly ConcurrentQueue<Action> _waiting = new();
    private readonly ConcurrentQueue<Exception> _errors = new();
    private int _unfinished;

    public void Add(Action action)
    {
        Interlocked.Increment(ref _unfinished);
        _waiting.Enqueue(action);
        ThreadPool.UnsafeQueueUserWorkItem(this, preferLocal: false);
    }

    /// <summary>Returns once all is done. All run even if some fail.</summary>
    public void Finish()
    {
        if (Volatile.Read(ref _unfinished) > 0)
        {
            Execute();
            lock (_waiting)
            {
                while (Volatile.Read(ref _unfinished) > 0)
                {
                    Monitor.Wait(_waiting);
                }
            }
        }

        if (!_errors.IsEmpty)
        {
            var errors = _errors.ToArray();
            _errors.Clear();
            throw new AggregateException(errors);
        }
    }

    public void Execute()
    {
        while (_waiting.TryDequeue(out var action))
        {
            try
            {
                action();
            }
            catch (Exception error)
            {
                _errors.Enqueue(error);
            }

            if (Interlocked.Decrement(ref _unfinished) == 0)
            {
                lock (_waiting)
                {
                    Monitor.PulseAll(_waiting);
                }
            }
        }
    }
}
