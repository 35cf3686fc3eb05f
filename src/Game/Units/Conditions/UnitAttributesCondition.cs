using Skyline.Units.Attributes;

namespace Skyline.Units.Conditions;

/// <summary>Looks at the unit's attributes.</summary>
public sealed class UnitAttributesCondition : IUnitCondition
{
    public required IAttributeCondition AttributesCondition { get; init; }

    public bool IsPassed(IUnit unit) => AttributesCondition.IsPassed(unit.State.Attributes.Attributes);
}
