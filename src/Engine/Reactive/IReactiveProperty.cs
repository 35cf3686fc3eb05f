namespace Skyline.Engine.Reactive;

/// <summary>A reactive value that may be set.</summary>
public interface IReactiveProperty<T> : IReadOnlyReactiveProperty<T>
{
    new T Value { get; set; }

    /// <summary>Sets the value and tells every subscriber, also where it is the one they know.</summary>
    void SetAndNotify(T value);
}
