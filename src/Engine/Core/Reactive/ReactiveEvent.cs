/*
 * Delivers values to subscribers kept in an array that is replaced, never modified, on each
 * change. Raise walks the array it began with, so a subscriber added meanwhile hears only later
 * raises.
 */
using Skyline.Engine.Core.Diagnostics;

namespace Skyline.Engine.Core.Reactive;

/// <summary>An observable event; subscribers are called in order of subscription.</summary>
public sealed class ReactiveEvent<T> : IObservable<T>
{
    private Subscription[] _subscriptions = [];

    /// <summary>Notifies all subscribers, then rethrows the first exception, if any.</summary>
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
                // Caught inside the loop so that the remaining subscribers still get the value.
                error.Capture(e, $"A subscriber of a {typeof(T).Name} event");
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
            // Raise may still be walking an older array that holds this subscription; the null
            // silences it there.
            Observer = null;
            source._subscriptions = Array.FindAll(source._subscriptions, s => s != this);
        }
    }
}
