using Skyline.Engine.Diagnostics;

namespace Skyline.Engine.Reactive;

/// <summary>Something that happens again and again: subscribers hear each time from their subscribing on, in their order.</summary>
public sealed class ReactiveEvent<T> : IObservable<T>
{
    private Subscription[] _subscriptions = [];

    /// <summary>Tells all subscribers; the first error among them is thrown after all were called.</summary>
    public void Raise(T value)
    {
        var error = default(FirstError);
        foreach (var subscription in _subscriptions)
        {
            try
            {
                subscription.Observer?.OnNext(value);
            }
            catch (Exception e)
            {
                error.Take(e, $"A subscriber of a {typeof(T).Name} event");
            }
        }

        error.Throw();
    }

    public IDisposable Subscribe(IObserver<T> observer)
    {
        var subscription = new Subscription(this, observer);
        _subscriptions = [.. _subscriptions, subscription];
        return subscription;
    }

    private sealed class Subscription(ReactiveEvent<T> source, IObserver<T> observer) : IDisposable
    {
        public IObserver<T>? Observer { get; private set; } = observer;

        public void Dispose()
        {
            Observer = null;
            source._subscriptions = Array.FindAll(source._subscriptions, s => s != this);
        }
    }
}
