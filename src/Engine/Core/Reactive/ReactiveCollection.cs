/*
 * Overrides the two hooks through which Collection<T> passes Add, Insert, Remove and RemoveAt, so
 * subscribers are called after the list has changed and inside the call that changed it.
 */
using System.Collections.ObjectModel;

namespace Skyline.Engine.Core.Reactive;

/// <summary>An observable list.</summary>
public sealed class ReactiveCollection<T> : Collection<T>, IReactiveCollection<T>
{
    private readonly ReactiveEvent<CollectionItem<T>> _added = new();
    private readonly ReactiveEvent<CollectionItem<T>> _removed = new();

    public IObservable<CollectionItem<T>> Added => _added;

    public IObservable<CollectionItem<T>> Removed => _removed;

    protected override void InsertItem(int index, T item)
    {
        base.InsertItem(index, item);
        _added.Raise(new CollectionItem<T>(item, index));
    }

    protected override void RemoveItem(int index)
    {
        // Read before the removal, since afterwards the index holds the next element or none.
        var item = this[index];
        base.RemoveItem(index);
        _removed.Raise(new CollectionItem<T>(item, index));
    }
}
