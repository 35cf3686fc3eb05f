namespace Skyline.Ui.Framework.ViewBinding;

/// <summary>A view model's reactive collection as a value, which can be read but never replaced.</summary>
public sealed class ReactiveCollectionBindTarget<T>(object owner, string propertyName, object? value) : IDataBindTarget<T>
{
    public object Owner { get; } = owner;

    public string MemberName { get; } = propertyName;

    public T ReactiveCollection { get; } =
        (T)(value ?? throw new InvalidOperationException($"Reactive collection {propertyName} not found"));

    public T GetValue() =>
        Owner is null ? throw new InvalidOperationException($"Owner for collection {MemberName} is null") : ReactiveCollection;

    void IDataBindTarget<T>.SetValue(T value)
    {
    }
}
