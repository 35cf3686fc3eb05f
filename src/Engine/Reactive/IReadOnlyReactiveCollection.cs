namespace Skyline.Engine.Reactive;

/// <summary>
/// A list that tells what is added and removed from the subscribing on. What it holds already is not told, nor is its clearing
/// or the replacing of an element.
/// </summary>
public interface IReadOnlyReactiveCollection<T> : IReadOnlyList<T>
{
    IObservable<CollectionItem<T>> Added { get; }

    IObservable<CollectionItem<T>> Removed { get; }
}
