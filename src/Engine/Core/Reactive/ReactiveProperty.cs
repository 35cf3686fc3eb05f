using Skyline.Engine.Core.Diagnostics;

namespace Skyline.Engine.Core.Reactive;

/// <summary>
/// A reactive value. Subscribers are called inside the setter, and the first error among them reaches the code that set the value.
/// </summary>
public sealed class ReactiveProperty<T>(T value = default!) : IReactiveProperty<T>
{
    private Subscription[] _subscriptions = [];
    private T _value = value;

    public T Value
    {
        get => _value;
        set
        {
            if (!EqualityComparer<T>.Default.Equals(_value, value))
            {
                _value = value;
                Deliver();
            }
        }
    }

    public void SetAndNotify(T value)
    {
        _value = value;
        foreach (var subscription in _subscriptions)
        {
            subscription.IsDue = true;
        }

        Deliver();
    }

    public IDisposable Subscribe(IObserver<T> observer)
    {
        var subscription = new Subscription(this, observer);
        _subscriptions = [.. _subscriptions, subscription];
        try
        {
            subscription.Deliver();
        }
        catch
        {
            subscription.Dispose();
            throw;
        }

        return subscription;
    }

    public override string ToString() => $"{_value}";

    private void Deliver()
    {
        var error = default(FirstError);
        foreach (var subscription in _subscriptions)
        {
            try
            {
                subscription.Deliver();
            }
            catch (Exception e)
            {
                error.Capture(e, $"A subscriber of a reactive {typeof(T).Name}");
            }
        }

        error.Throw();
    }

    /// <summary>
    /// Remembers the last value delivered, so that a reentrant set reaches every subscriber once and the interrupted dispatch has nothing
    /// left to send.
    /// </summary>
    private sealed class Subscription(ReactiveProperty<T> source, IObserver<T> observer) : IDisposable
    {
        private T _heard = default!;
        private bool _isEnded;

        public bool IsDue { get; set; } = true;

        public void Deliver()
        {
            var value = source._value;
            if (_isEnded || (!IsDue && EqualityComparer<T>.Default.Equals(_heard, value)))
            {
                return;
            }

            IsDue = false;
            _heard = value;
            observer.OnNext(value);
        }

        public void Dispose()
        {
            _isEnded = true;
            source._subscriptions = Array.FindAll(source._subscriptions, s => s != this);
        }
    }
}
