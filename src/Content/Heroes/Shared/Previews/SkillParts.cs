using System.Collections;
using System.Reflection;
using Skyline.Skills.Framework;
using Skyline.Units.Presets;

namespace Skyline.Content.Heroes.Shared.Previews;

/// <summary>Finds settings of a type in a skill's model, so that its preview can't drift from what the skill does.</summary>
internal static class SkillParts
{
    private const int MaxDepth = 7;

    public static IEnumerable<T> Find<T>(ActiveSkillModel skill) => Find<T>(skill, MaxDepth);

    private static IEnumerable<T> Find<T>(object? value, int depth) => value switch
    {
        T found => [found],
        _ when depth == 0 => [],

        // Other skills and units have previews of their own.
        ActiveSkillModel when depth < MaxDepth => [],
        null or UnitPreset => [],
        IList items => items.Cast<object?>().SelectMany(item => Find<T>(item, depth - 1)),
        _ when value.GetType() is { IsEnum: false } type && type.Assembly == typeof(ActiveSkillModel).Assembly =>
            GetSettings(type).SelectMany(property => Find<T>(property.GetValue(value), depth - 1)),
        _ => [],
    };

    private static IEnumerable<PropertyInfo> GetSettings(Type type) => type
        .GetProperties(BindingFlags.Instance | BindingFlags.Public)
        .Where(static property => property is { CanRead: true, CanWrite: true, PropertyType.IsValueType: false });
}
