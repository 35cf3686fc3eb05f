using Skyline.Engine.Core.Reactive;

namespace Skyline.Ui.Framework.ViewBinding;

/// <summary>A reactive value that a member of a view model holds.</summary>
public sealed class ReactivePropertyBindTarget<T>(object owner, string propertyName, object? reactivePropertyValue) : IDataBindTarget<T>
{
    public object Owner { get; } = owner;

    public string MemberName { get; } = propertyName;

    public IReactiveProperty<T> ReactiveProperty { get; } =
        reactivePropertyValue as IReactiveProperty<T> ?? throw new InvalidOperationException($"Reactive property {propertyName} not found");

    public T GetValue() => ReactiveProperty.Value;

    public void SetValue(T value) => ReactiveProperty.Value = value;
}
