namespace Skyline.Units.Attributes;

/// <summary>Asks for one attribute, or forbids it.</summary>
public sealed class AttributesCondition : IAttributeCondition
{
    private IReadOnlyList<UnitAttribute>? _attributes;

    public UnitAttribute Attribute { get; init; } = new("");

    public AttributeConditionOperator Operator { get; init; }

    public IReadOnlyList<UnitAttribute> Attributes => _attributes ??= [Attribute];

    public bool IsPassed(IReadOnlyList<UnitAttribute> unitAttributes) =>
        UnitAttributesUtility.PassedCondition(unitAttributes, Attribute, Operator);
}
