namespace Skyline.Engine.Core.Reactive;

/// <summary>A list that reports additions and removals. Existing elements, clearing and replacement are not reported.</summary>
public interface IReadOnlyReactiveCollection<T> : IReadOnlyList<T>
{
    IObservable<CollectionItem<T>> Added { get; }

    IObservable<CollectionItem<T>> Removed { get; }
}
