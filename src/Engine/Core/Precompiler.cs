using System.Reflection;
using System.Runtime.CompilerServices;

namespace Skyline.Engine.Core;

/// <summary>JIT-compiles code ahead of its first call to avoid frame hitches.</summary>
public static class Precompiler
{
    private const BindingFlags Declared =
        BindingFlags.DeclaredOnly | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static;

    /// <summary>The runtime's own class around a suspended async method; it is compiled anew for each method.</summary>
    private static readonly Type? Suspension =
        typeof(AsyncTaskMethodBuilder<>).GetNestedType("AsyncStateMachineBox`1", BindingFlags.NonPublic);

    /// <summary>May run on any thread. Skips generic code, whose type arguments are unknown.</summary>
    /// <param name="assembly">Where the code is.</param>
    /// <param name="namespaces">Includes nested namespaces.</param>
    public static void Compile(Assembly assembly, params string[] namespaces)
    {
        foreach (var type in assembly.GetTypes()
            .Where(type => namespaces.Any(name => $"{type.Namespace}.".StartsWith($"{name}.", StringComparison.Ordinal))))
        {
            Compile(type);
            if (!type.ContainsGenericParameters && ResultOf(type) is { } result)
            {
                Compile(Suspension?.MakeGenericType(result, type));
            }
        }
    }

    private static void Compile(Type? type)
    {
        var arguments = Array.ConvertAll(type?.GetGenericArguments() ?? [], static argument => argument.TypeHandle);
        var methods = type?.GetMethods(Declared).Concat<MethodBase>(type.GetConstructors(Declared))
            .Where(static method => !method.ContainsGenericParameters && method.GetMethodBody() is not null);
        foreach (var method in methods ?? [])
        {
            RuntimeHelpers.PrepareMethod(method.MethodHandle, arguments);
        }
    }

    /// <summary>What an async method's task returns, given the class that the compiler made of the method.</summary>
    private static Type? ResultOf(Type stateMachine) =>
        stateMachine.GetField("<>t__builder")?.FieldType.GetField("m_task", Declared)?.FieldType.GenericTypeArguments[0];
}
