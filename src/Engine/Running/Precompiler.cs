using System.Reflection;
using System.Runtime.CompilerServices;

namespace Skyline.Engine.Running;

/// <summary>Compiles code before its first call, which would else hold up the frame that makes it.</summary>
public static class Precompiler
{
    private const BindingFlags Declared =
        BindingFlags.DeclaredOnly | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static;

    /// <summary>May run on any thread. Generic code is passed over: its types are not known yet.</summary>
    /// <param name="assembly">Where the code is.</param>
    /// <param name="namespaces">Each with all that lie below it.</param>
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
