namespace Skyline.Engine.Core.Reactive;

/// <summary>Short forms for subscribing to reactive values and events.</summary>
public static class ReactiveExtensions
{
    /// <summary>Calls the handler with each value until the subscription is disposed.</summary>
    public static IDisposable Subscribe<T>(this IObservable<T> source, Action<T> handler) => source.Subscribe(new Handler<T>(handler));

    /// <summary>Lets the subscription end with a group.</summary>
    public static void AddTo(this IDisposable subscription, DisposableGroup group) => group.Add(subscription);

    /// <summary>Polls the value once per frame; see <see cref="Sampler.EachFrame"/>.</summary>
    public static IDisposable SubscribeEachFrame<T>(
        this IReadOnlyReactiveProperty<T> source, Action<T> handler, bool changesOnly = false) =>
        Runtime.Current.Samples.EachFrame(() => source.Value, handler, changesOnly);

    /// <summary>Polls the value once per physics step; see <see cref="Sampler.EachStep"/>.</summary>
    public static IDisposable SubscribeEachStep<T>(
        this IReadOnlyReactiveProperty<T> source, Action<T> handler, bool changesOnly = false) =>
        Runtime.Current.Samples.EachStep(() => source.Value, handler, changesOnly);

    private sealed class Handler<T>(Action<T> handler) : IObserver<T>
    {
        public void OnNext(T value) => handler(value);

        public void OnCompleted()
        {
        }

        public void OnError(Exception error)
        {
        }
    }
}
