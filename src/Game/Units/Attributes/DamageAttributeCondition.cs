namespace Skyline.Units.Attributes;

/// <summary>Asks for one attribute of a hit, or forbids it.</summary>
public sealed class DamageAttributeCondition : IDamageAttributeCondition
{
    public DamageAttribute Attribute { get; init; } = new();

    public AttributeConditionOperator Operator { get; init; }

    public bool IsPassed(IReadOnlyList<DamageAttribute> attributes) =>
        DamageAttributesUtility.PassedCondition(attributes, Attribute, Operator);
}
