using System.Reflection;

namespace Skyline.Ui.Framework.ViewBinding;

/// <summary>A public property, looked up by name once and then accessed through delegates.</summary>
public sealed class PropertyBindTarget<T> : IDataBindTarget<T>
{
    private readonly Action<T> _setValueDelegate;
    private readonly Func<T>? _getValueDelegate;

    public PropertyBindTarget(object owner, string propertyName)
        : this(owner, propertyName, ReflectionUtility.FindProperty(owner.GetType(), propertyName))
    {
    }

    internal PropertyBindTarget(object owner, string propertyName, PropertyInfo? property)
    {
        Owner = owner;
        MemberName = propertyName;
        if (property?.SetMethod is not { IsPublic: true } setter)
        {
            throw new InvalidOperationException($"Property {propertyName} not found");
        }

        _setValueDelegate = setter.CreateDelegate<Action<T>>(setter.IsStatic ? null : owner);
        if (property.GetMethod is { IsPublic: true } getter)
        {
            _getValueDelegate = getter.CreateDelegate<Func<T>>(getter.IsStatic ? null : owner);
        }
    }

    public object Owner { get; }

    public string MemberName { get; }

    public T GetValue() => _getValueDelegate is null ? default! : _getValueDelegate();

    public void SetValue(T value) => _setValueDelegate(value);
}
