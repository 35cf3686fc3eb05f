using System.Reflection;
using System.Runtime.CompilerServices;

namespace Skyline.Engine.Core;

/// <summary>JIT-compiles code ahead of its first call to avoid frame hitches.</summary>
public static class Precompiler
{
    private const BindingFlags Declared =
        BindingFlags.DeclaredOnly | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static;

    /// <summary>May run on any thread. Skips generic code, whose type arguments are unknown.</summary>
    /// <param name="assembly">Where the code is.</param>
    /// <param name="namespaces">Includes nested namespaces.</param>
    public static void Compile(Assembly assembly, params string[] namespaces)
    {
        var methods = assembly.GetTypes()
            .Where(type => namespaces.Any(name => $"{type.Namespace}.".StartsWith($"{name}.", StringComparison.Ordinal)))
            .SelectMany(static type => type.GetMethods(Declared).Concat<MethodBase>(type.GetConstructors(Declared)))
            .Where(static method => !method.ContainsGenericParameters && method.GetMethodBody() is not null);
        foreach (var method in methods)
        {
            RuntimeHelpers.PrepareMethod(method.MethodHandle);
        }
    }
}
