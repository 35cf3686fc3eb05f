namespace Skyline.Units.Attributes;

/// <inheritdoc cref="ICalculatedUnitAttributeCondition"/>
public sealed class CalculatedUnitAttributeCondition : ICalculatedUnitAttributeCondition
{
    public required UnitAttribute Attribute { get; init; }

    /// <summary>Null never applies.</summary>
    public IAttributeCondition? Condition { get; init; }

    public IReadOnlyList<UnitAttribute> AttributesInCondition => Condition?.Attributes ?? [];

    public bool CanApplyAttribute(IReadOnlyList<UnitAttribute> unitAttributes) => Condition?.IsPassed(unitAttributes) ?? false;
}
