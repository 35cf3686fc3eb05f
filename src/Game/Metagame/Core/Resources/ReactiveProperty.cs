namespace Skyline.Metagame.Core.Resources;

public sealed class ReactiveProperty<T>(T value) : IObservable<T>
{
    private readonly List<IObserver<T>> observers = [];
    private T value = value;

    public T Value
    {
        get => value;
        set
        {
            if (EqualityComparer<T>.Default.Equals(this.value, value))
            {
                return;
            }

            this.value = value;
            foreach (var observer in observers.ToArray())
            {
                observer.OnNext(value);
            }
        }
    }

    public IDisposable Subscribe(IObserver<T> observer)
    {
        observers.Add(observer);
        observer.OnNext(value);
        return new Subscription(() => observers.Remove(observer));
    }

    private sealed class Subscription(Action end) : IDisposable
    {
        public void Dispose() => end();
    }
}
