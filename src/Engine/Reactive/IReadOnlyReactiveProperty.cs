namespace Skyline.Engine.Reactive;

/// <summary>A value that tells its subscribers the current value at once, then every change.</summary>
public interface IReadOnlyReactiveProperty<out T> : IObservable<T>
{
    T Value { get; }
}
