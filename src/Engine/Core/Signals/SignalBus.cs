using Skyline.Engine.Core.Diagnostics;

namespace Skyline.Engine.Core.Signals;

/// <summary>
/// A synchronous, typed event bus; handlers run in order of subscription. Each signal type is declared once, and undeclared types go to the
/// parent bus.
/// </summary>
public sealed class SignalBus(SignalBus? parent = null)
{
    private readonly Dictionary<Type, Channel> _channels = [];
    private readonly SignalBus? _parent = parent;

    /// <summary>Declares a signal type, optionally logging a warning when it is fired without subscribers.</summary>
    public void Declare<T>(bool mustBeHeard = false)
    {
        if (!_channels.TryAdd(typeof(T), new Channel<T>(mustBeHeard)))
        {
            throw new InvalidOperationException($"The signal {typeof(T).Name} is declared twice.");
        }
    }

    /// <summary>Disposing the result ends the subscription.</summary>
    public IDisposable Subscribe<T>(Action<T> handler) => ChannelOf<T>().Add(handler, handler, null);

    /// <summary>Subscribes a handler that ignores the payload.</summary>
    public IDisposable Subscribe<T>(Action handler) => ChannelOf<T>().Add(handler, null, handler);

    /// <summary>Ends the oldest subscription of a handler; does nothing where there is none.</summary>
    public void Unsubscribe<T>(Action<T> handler) => ChannelOf<T>().Remove(handler);

    /// <inheritdoc cref="Unsubscribe{T}(Action{T})"/>
    public void Unsubscribe<T>(Action handler) => ChannelOf<T>().Remove(handler);

    /// <summary>Calls all handlers, also after one failed; then the first error is thrown unchanged.</summary>
    public void Fire<T>(T signal) => ChannelOf<T>().Fire(signal);

    /// <summary>
    /// JIT-compiles the dispatch of each declared signal, which publishing the game leaves out: the first signal of a kind would cause a
    /// hitch. May run on any thread once all are declared.
    /// </summary>
    public void Precompile()
    {
        foreach (var channel in _channels.Values)
        {
            channel.Precompile();
        }
    }

    private Channel<T> ChannelOf<T>()
    {
        for (var bus = this; bus is not null; bus = bus._parent)
        {
            if (bus._channels.TryGetValue(typeof(T), out var channel))
            {
                return (Channel<T>)channel;
            }
        }

        throw new InvalidOperationException($"The signal {typeof(T).Name} is not declared.");
    }

    private abstract class Channel
    {
        public abstract void Precompile();
    }

    private sealed class Handler<T>(Channel<T> channel, Delegate key, Action<T>? withSignal, Action? withoutSignal) : IDisposable
    {
        public Delegate Key { get; } = key;

        public bool IsRemoved { get; set; }

        public void Call(T signal)
        {
            withSignal?.Invoke(signal);
            withoutSignal?.Invoke();
        }

        public void Dispose() => channel.Remove(this);
    }

    /// <summary>The handlers of one signal type. Copy-on-write, so changes don't disturb a dispatch.</summary>
    private sealed class Channel<T>(bool mustBeHeard) : Channel
    {
        private Handler<T>[] _handlers = [];

        public override void Precompile()
        {
            var bus = new SignalBus();
            bus.Declare<T>();
            using var withSignal = bus.Subscribe<T>(static _ => { });
            using var withoutSignal = bus.Subscribe<T>(static () => { });
            bus.Fire<T>(default!);
        }

        public Handler<T> Add(Delegate key, Action<T>? withSignal, Action? withoutSignal)
        {
            var handler = new Handler<T>(this, key, withSignal, withoutSignal);
            _handlers = [.. _handlers, handler];
            return handler;
        }

        public void Remove(Delegate key)
        {
            if (Array.Find(_handlers, h => h.Key.Equals(key)) is { } handler)
            {
                Remove(handler);
            }
        }

        public void Remove(Handler<T> handler)
        {
            handler.IsRemoved = true;
            _handlers = Array.FindAll(_handlers, h => h != handler);
        }

        public void Fire(T signal)
        {
            var handlers = _handlers;
            if (handlers.Length == 0 && mustBeHeard)
            {
                Log.Warning($"Nobody listens to the signal {typeof(T).Name}.");
            }

            var error = default(FirstError);
            foreach (var handler in handlers)
            {
                if (handler.IsRemoved)
                {
                    continue;
                }

                try
                {
                    handler.Call(signal);
                }
                catch (Exception e)
                {
                    error.Capture(e, $"A handler of {typeof(T).Name}");
                }
            }

            error.Throw();
        }
    }
}
