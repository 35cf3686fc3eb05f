namespace Skyline.Engine.Core;

/// <summary>
/// A parallel loop for the middle of a frame. <see cref="Parallel"/> also waits for helpers that have not begun, and so for whatever else
/// keeps the other cores busy; here the calling thread then does the work alone.
/// </summary>
internal static class ParallelLoop
{
    /// <summary>Returns once the action has run for each index. All run even if some fail.</summary>
    public static void Run(int count, Action<int> action)
    {
        var loop = new Loop(count, action);
        for (var helper = 1; helper < Math.Min(count, Environment.ProcessorCount); helper++)
        {
            ThreadPool.UnsafeQueueUserWorkItem(loop, preferLocal: false);
        }

        loop.Execute();
        loop.Finish();
    }

    private sealed class Loop(int count, Action<int> action) : IThreadPoolWorkItem
    {
        private readonly ManualResetEventSlim _isDone = new(count == 0);
        private readonly List<Exception> _errors = [];
        private int _begun;
        private int _ended;

        public void Execute()
        {
            for (int index; (index = Interlocked.Increment(ref _begun) - 1) < count;)
            {
                try
                {
                    action(index);
                }
                catch (Exception error)
                {
                    lock (_errors)
                    {
                        _errors.Add(error);
                    }
                }

                if (Interlocked.Increment(ref _ended) == count)
                {
                    _isDone.Set();
                }
            }
        }

        public void Finish()
        {
            _isDone.Wait();
            if (_errors.Count > 0)
            {
                throw new AggregateException(_errors);
            }
        }
    }
}
