using System.Reflection;
using Autofac;
using Autofac.Core;

namespace Skyline.Engine.Core.Injection;

/// <summary>One parameter of a constructor or injection method.</summary>
internal sealed class Dependency(ParameterInfo parameter)
{
    /// <summary>Stands in for a getter's null, which Autofac rejects.</summary>
    public static readonly object NullSentinel = new();

    private readonly object? _id = parameter.GetCustomAttribute<WithIdAttribute>()?.Id;

    public Type Contract { get; } = parameter.ParameterType;

    public static Service ServiceOf(Type contract, object? id) =>
        id is null ? new TypedService(contract) : new KeyedService(id, contract);

    public static object? Resolve(IComponentContext context, Type contract, object? id, string? consumer = null)
    {
        if (TryResolve(context, contract, id, out var value))
        {
            return value;
        }

        var what = id is null ? $"{contract}" : $"{contract} with the id '{id}'";
        throw new InvalidOperationException(consumer is null ? $"{what} is not bound." : $"{what} is not bound; {consumer} asks for it.");
    }

    public object? Resolve(IComponentContext context)
    {
        if (!parameter.HasDefaultValue)
        {
            return Resolve(context, Contract, _id, $"{parameter.Member.DeclaringType}");
        }

        return TryResolve(context, Contract, _id, out var value) ? value : parameter.DefaultValue;
    }

    private static bool TryResolve(IComponentContext context, Type contract, object? id, out object? value)
    {
        var isBound = context.TryResolveService(ServiceOf(contract, id), out value);
        value = value == NullSentinel ? null : value;
        return isBound;
    }
}
