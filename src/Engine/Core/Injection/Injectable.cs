using System.Collections.Concurrent;
using System.Reflection;
using Autofac;

namespace Skyline.Engine.Core.Injection;

/// <summary>Cached reflection data for a type's constructor and injection methods.</summary>
internal sealed class Injectable
{
    private const BindingFlags Declared =
        BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly ConcurrentDictionary<Type, Injectable> Known = new();

    private readonly Type _type;
    private readonly Lazy<(ConstructorInvoker Invoker, Dependency[] Requests)> _constructor;
    private readonly (MethodInvoker Invoker, Dependency[] Requests)[] _methods;

    private Injectable(Type type)
    {
        _type = type;
        _constructor = new(FindConstructor);
        _methods = [.. FindMethods(type).Select(method => (MethodInvoker.Create(method), RequestsOf(method)))];
    }

    public static Injectable Of(Type type) => Known.GetOrAdd(type, static t => new Injectable(t));

    /// <summary>Makes an object; given arguments go to the first parameters that can take them.</summary>
    public object Create(IComponentContext context, params ReadOnlySpan<object> given)
    {
        var (invoker, requests) = _constructor.Value;
        var arguments = new object?[requests.Length];
        var isGiven = new bool[requests.Length];
        foreach (var argument in given)
        {
            var index = FindParameterIndex(requests, isGiven, argument);
            arguments[index] = argument;
            isGiven[index] = true;
        }

        for (var i = 0; i < requests.Length; i++)
        {
            if (!isGiven[i])
            {
                arguments[i] = requests[i].Resolve(context);
            }
        }

        var created = invoker.Invoke(arguments.AsSpan());
        Inject(created, context);
        return created;
    }

    public void Inject(object target, IComponentContext context)
    {
        foreach (var (invoker, requests) in _methods)
        {
            invoker.Invoke(target, Array.ConvertAll(requests, request => request.Resolve(context)).AsSpan());
        }
    }

    /// <summary>Marked methods, those of base classes first; an overridden one counts once, at its first declaration.</summary>
    private static IEnumerable<MethodInfo> FindMethods(Type? type)
    {
        if (type is null)
        {
            return [];
        }

        var own = type.GetMethods(Declared).Where(method => method.IsDefined(typeof(InjectAttribute)));
        return FindMethods(type.BaseType).Concat(own).DistinctBy(method => method.GetBaseDefinition());
    }

    private static Dependency[] RequestsOf(MethodBase method) => Array.ConvertAll(method.GetParameters(), p => new Dependency(p));

    private (ConstructorInvoker Invoker, Dependency[] Requests) FindConstructor()
    {
        var constructor = _type.IsAbstract ? null : _type.GetConstructors().MaxBy(c => c.GetParameters().Length);
        return constructor is null
            ? throw new InvalidOperationException($"{_type} has no public constructor.")
            : (ConstructorInvoker.Create(constructor), RequestsOf(constructor));
    }

    private int FindParameterIndex(Dependency[] requests, bool[] isGiven, object argument)
    {
        for (var i = 0; i < requests.Length; i++)
        {
            if (!isGiven[i] && requests[i].Contract.IsInstanceOfType(argument))
            {
                return i;
            }
        }

        throw new InvalidOperationException($"The constructor of {_type} takes no {argument.GetType()}.");
    }
}
