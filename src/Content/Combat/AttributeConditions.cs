/*
 * Builds unit conditions from single attribute checks, joining several exclusions with a logical
 * and.
 */
using Skyline.Units.Attributes;
using Skyline.Units.Conditions;

namespace Skyline.Content.Combat;

/// <summary>Helpers for building unit conditions.</summary>
public static class AttributeConditions
{
    public static IUnitCondition Has(UnitAttribute attribute) => Of(attribute, AttributeConditionOperator.Included);

    public static IUnitCondition LacksAll(params IEnumerable<UnitAttribute> attributes) => new UnitAndCondition
    {
        AndConditions = [.. attributes.Select(static attribute => Of(attribute, AttributeConditionOperator.Excluded))],
    };

    public static IUnitCondition IsAlive { get; } = LacksAll(UnitAttributesUtility.DeadAttributes);

    /// <summary>
    /// One of these attributes is enough to fail the condition, so a living unit that is evading
    /// passes IsAlive but not this. The instance is created once and shared by its users.
    /// </summary>
    public static IUnitCondition CanBeHurt { get; } = LacksAll(
        UnitAttributesUtility.Dead, UnitAttributesUtility.Invulnerable, UnitAttributesUtility.Evading, UnitAttributesUtility.Spawning,
        UnitAttributesUtility.CinematicPlaying);

    private static UnitAttributesCondition Of(UnitAttribute attribute, AttributeConditionOperator rule) =>
        new() { AttributesCondition = new AttributesCondition { Attribute = attribute, Operator = rule } };
}
