using Skyline.Engine.Core.Diagnostics;

namespace Skyline.Engine.Core.Reactive;

/// <summary>Polls values for changes once per frame or physics step.</summary>
public sealed class Sampler
{
    private readonly List<Watcher> _frameWatchers = [];
    private readonly List<Watcher> _stepWatchers = [];
    private readonly Runtime _runtime;

    internal Sampler(Runtime runtime)
    {
        _runtime = runtime;
        runtime.On(FramePhase.Samples, () => Poll(_frameWatchers, _runtime.Clock.Frame));
        runtime.On(FramePhase.StepWaits, () => Poll(_stepWatchers, _runtime.Clock.Step));
    }

    /// <summary>
    /// Compares a value once a frame, from the next frame on. That first sample is reported too, unless only changes are wanted.
    /// </summary>
    public IDisposable EachFrame<T>(Func<T> read, Action<T> handler, bool changesOnly = false) =>
        Watch(_frameWatchers, new Watcher<T>(read, handler, changesOnly, _runtime.Clock.Frame));

    /// <summary>
    /// Compares a value once a physics step, from the next step on. That first sample is reported too, unless only changes are wanted.
    /// </summary>
    public IDisposable EachStep<T>(Func<T> read, Action<T> handler, bool changesOnly = false) =>
        Watch(_stepWatchers, new Watcher<T>(read, handler, changesOnly, _runtime.Clock.Step));

    private static Watcher Watch(List<Watcher> watchers, Watcher watcher)
    {
        watchers.Add(watcher);
        return watcher;
    }

    private static void Poll(List<Watcher> watchers, long moment)
    {
        var count = watchers.Count;
        for (var i = 0; i < count; i++)
        {
            var watcher = watchers[i];
            if (watcher.IsEnded || moment <= watcher.Since)
            {
                continue;
            }

            try
            {
                watcher.Sample();
            }
            catch (Exception error)
            {
                Log.Error("A sampled value", error);
            }
        }

        watchers.RemoveAll(static w => w.IsEnded);
    }

    private abstract class Watcher(long since) : IDisposable
    {
        /// <summary>The frame or step in which the watching began; its first sample comes later.</summary>
        public long Since { get; } = since;

        public bool IsEnded { get; private set; }

        public abstract void Sample();

        public void Dispose() => IsEnded = true;
    }

    private sealed class Watcher<T>(Func<T> read, Action<T> handler, bool changesOnly, long since) : Watcher(since)
    {
        private bool _hasSample;
        private T _last = default!;

        public override void Sample()
        {
            var value = read();
            var isNews = _hasSample ? !EqualityComparer<T>.Default.Equals(_last, value) : !changesOnly;
            _hasSample = true;
            _last = value;
            if (isNews)
            {
                handler(value);
            }
        }
    }
}
