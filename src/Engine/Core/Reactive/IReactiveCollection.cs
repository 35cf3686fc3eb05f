namespace Skyline.Engine.Core.Reactive;

/// <summary>A reactive collection that may be changed.</summary>
public interface IReactiveCollection<T> : IReadOnlyReactiveCollection<T>
{
    void Add(T item);

    void Insert(int index, T item);

    bool Remove(T item);

    void RemoveAt(int index);

    void Clear();
}
