/*
 * Finds the public instance members of an object that carry DebugOptionAttribute and makes a
 * DebugOption of each: a method becomes a button, a property a value that can be edited if its
 * setter is public. The query is lazy, so a missing category throws only when the result is
 * enumerated.
 */
using System.Reflection;
using System.Text.RegularExpressions;

namespace Skyline.Engine.Debugging;

/// <summary>Turns the marked members of an object into options.</summary>
internal static partial class DebugOptionReader
{
    /// <summary>
    /// Lets a property's own exception reach the caller without a TargetInvocationException around
    /// it.
    /// </summary>
    private const BindingFlags Unwrapped = BindingFlags.DoNotWrapExceptions;

    public static IEnumerable<DebugOption> Read(object container) =>
        from member in container.GetType().GetMembers(BindingFlags.Public | BindingFlags.Instance)
        let attribute = member.GetCustomAttribute<DebugOptionAttribute>()
        where attribute is not null
        select Read(container, member, attribute);

    private static DebugOption Read(object container, MemberInfo member, DebugOptionAttribute attribute)
    {
        // A category on the member wins over the one on its class.
        var group = member.GetCustomAttribute<DebugCategoryAttribute>() ?? container.GetType().GetCustomAttribute<DebugCategoryAttribute>()
            ?? throw new InvalidOperationException($"The debug option {container.GetType().Name}.{member.Name} has no category.");
        var property = member as PropertyInfo;
        return new DebugOption(attribute.Label ?? WordStart().Replace(member.Name, " "), group.Category, attribute.Order)
        {
            Press = (member as MethodInfo)?.CreateDelegate<Action>(container),
            Get = property is null ? null : () => property.GetValue(container, Unwrapped, null, null, null),
            Set = property?.GetSetMethod() is null ? null : value => property.SetValue(container, value, Unwrapped, null, null, null),
            Minimum = attribute.Minimum,
            Step = attribute.Step,
        };
    }

    /// <summary>
    /// Matches between a small and a capital letter: MaxSpeed becomes "Max Speed", while HUDScale
    /// stays whole.
    /// </summary>
    [GeneratedRegex("(?<=[a-z])(?=[A-Z])")]
    private static partial Regex WordStart();
}
