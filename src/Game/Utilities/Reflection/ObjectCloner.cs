using System.Reflection;

namespace Skyline.Utilities.Reflection;

/// <summary>Deep-copies plain data.</summary>
public static class ObjectCloner
{
    private static readonly MethodInfo ShallowCopy =
        typeof(object).GetMethod(nameof(MemberwiseClone), BindingFlags.Instance | BindingFlags.NonPublic)!;

    /// <summary>A copy that shares only strings, delegates and types with the original; cycles are preserved.</summary>
    public static T DeepClone<T>(T obj) => (T)Copy(obj, new Dictionary<object, object>(ReferenceEqualityComparer.Instance))!;

    private static object? Copy(object? original, Dictionary<object, object> copies)
    {
        if (original is null or string or Delegate or MemberInfo || original.GetType().IsPrimitive)
        {
            return original;
        }

        if (copies.TryGetValue(original, out var known))
        {
            return known;
        }

        var copy = ShallowCopy.Invoke(original, null)!;
        copies.Add(original, copy);
        if (copy is Array array)
        {
            CopyElements(array, copies);
        }
        else
        {
            CopyFields(copy, copies);
        }

        return copy;
    }

    private static void CopyElements(Array array, Dictionary<object, object> copies)
    {
        for (var index = 0; index < array.Length; index++)
        {
            array.SetValue(Copy(array.GetValue(index), copies), index);
        }
    }

    private static void CopyFields(object copy, Dictionary<object, object> copies)
    {
        for (var type = copy.GetType(); type is not null; type = type.BaseType)
        {
            foreach (var field in type.GetFields(ReflectionUtility.OwnInstanceFields))
            {
                field.SetValue(copy, Copy(field.GetValue(copy), copies));
            }
        }
    }
}
