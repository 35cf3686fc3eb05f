namespace Skyline.Engine.Core.Reactive;

/// <summary>A value that emits its current state on subscription and then every change.</summary>
public interface IReadOnlyReactiveProperty<out T> : IObservable<T>
{
    T Value { get; }
}
