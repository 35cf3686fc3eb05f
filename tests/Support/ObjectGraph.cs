using System.Collections;
using System.Reflection;

namespace Skyline.TestSupport;

/// <summary>Finds objects of a type among all that authored content refers to.</summary>
internal static class ObjectGraph
{
    private const BindingFlags Fields = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>Every <typeparamref name="T"/> that is reachable from the root, with the chain of fields that leads to it.</summary>
    public static IEnumerable<(T Value, string Path)> Find<T>(object root)
    {
        var seen = new HashSet<object>(ReferenceEqualityComparer.Instance);
        var open = new Queue<(object Value, string Path)>([(root, root.GetType().Name)]);
        while (open.TryDequeue(out var next))
        {
            if (next.Value is T found)
            {
                yield return (found, next.Path);
            }

            foreach (var (child, name) in ChildrenOf(next.Value))
            {
                if (child is not (null or string or Delegate or Enum) && !child.GetType().IsPrimitive && seen.Add(child))
                {
                    open.Enqueue((child, next.Path + name));
                }
            }
        }
    }

    private static IEnumerable<(object? Value, string Name)> ChildrenOf(object value)
    {
        if (value is ICollection items && value.GetType().GetElementType() is not { IsPrimitive: true })
        {
            foreach (var (index, item) in items.Cast<object?>().Index())
            {
                yield return (item, $"[{index}]");
            }
        }

        for (var type = value.GetType(); type is not null && HoldsContent(type); type = type.BaseType)
        {
            foreach (var field in type.GetFields(Fields))
            {
                yield return (field.GetValue(value), "." + field.Name.TrimStart('<').Split('>')[0]);
            }
        }
    }

    private static bool HoldsContent(Type type) =>
        type.Assembly.FullName!.StartsWith("Skyline.", StringComparison.Ordinal) || type is { IsValueType: true, IsGenericType: true };
}
