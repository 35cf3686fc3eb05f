using System.Reflection;
using Skyline.Utilities.Diagnostics;

namespace Skyline.Utilities.Reflection;

/// <summary>
/// Finds classes and fields by their names. The game doesn't use it: windows find their members by
/// <see cref="Ui.Framework.ViewBinding.ReflectionUtility"/>.
/// </summary>
public static class ReflectionUtility
{
    internal const BindingFlags OwnInstanceFields =
        BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>Finds a type by full name in the loaded assemblies, newest first; null if not found.</summary>
    public static Type? FindType(string qualifiedTypeName)
    {
        var assemblies = AppDomain.CurrentDomain.GetAssemblies();
        return Type.GetType(qualifiedTypeName)
            ?? assemblies.Reverse().Select(assembly => assembly.GetType(qualifiedTypeName)).FirstOrDefault(static type => type is not null);
    }

    public static bool IsGenericList(Type oType) => oType.IsGenericType && oType.GetGenericTypeDefinition() == typeof(List<>);

    /// <summary>A field of a class or its bases, public or not; a missing one is logged.</summary>
    public static FieldInfo? FindInstanceField(Type type, string fieldName)
    {
        for (var owner = type; owner is not null; owner = owner.BaseType)
        {
            if (owner.GetField(fieldName, OwnInstanceFields) is { } field)
            {
                return field;
            }
        }

        DevLogs.LogError($"Field with name {fieldName} not found in type {type.Name}");
        return null;
    }

    public static object? GetInstanceField(object obj, string fieldName) => FindInstanceField(obj.GetType(), fieldName)?.GetValue(obj);

    public static void SetInstanceField(object obj, string fieldName, object? value) =>
        FindInstanceField(obj.GetType(), fieldName)?.SetValue(obj, value);
}
