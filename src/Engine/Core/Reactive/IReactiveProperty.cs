namespace Skyline.Engine.Core.Reactive;

/// <summary>A reactive value that may be set.</summary>
public interface IReactiveProperty<T> : IReadOnlyReactiveProperty<T>
{
    new T Value { get; set; }

    /// <summary>Sets the value and notifies subscribers even if it is unchanged.</summary>
    void SetAndNotify(T value);
}
