using System.Reflection;
using Skyline.Utilities.Diagnostics;

namespace Skyline.Utilities.Reflection;

/// <summary>Lists the strings a member may hold, for tools that offer a choice.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class StringDataSourceAttribute(params string[] data) : Attribute
{
    /// <summary>Takes the choices from a public static method; a missing one is logged and gives none.</summary>
    public StringDataSourceAttribute(Type type, string methodName, params object[] parameters) : this(Ask(type, methodName, parameters))
    {
    }

    public string[] Data { get; } = data;

    private static string[] Ask(Type type, string methodName, object[] parameters)
    {
        if (type.GetMethod(methodName, BindingFlags.Public | BindingFlags.Static) is { } method)
        {
            return [.. (IEnumerable<string>?)method.Invoke(null, parameters) ?? []];
        }

        DevLogs.LogError($"Public static method {methodName} is not found in type {type.Name}");
        return [];
    }
}
