using System.Reflection;

namespace Skyline.Content.Missions.Shared;

/// <summary>Finds what missions declare beside themselves.</summary>
internal static class StaticFields
{
    /// <summary>The values of all static fields of exactly this type, in any class of the game's content.</summary>
    public static IEnumerable<T> FindAll<T>() =>
        from type in typeof(StaticFields).Assembly.GetTypes()
        from field in type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic)
        where field.FieldType == typeof(T)
        select (T)field.GetValue(null)!;
}
