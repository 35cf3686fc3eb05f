namespace Skyline.Units.Attributes;

/// <summary>An attribute that a unit holds exactly while a rule over its other attributes passes.</summary>
public interface ICalculatedUnitAttributeCondition
{
    UnitAttribute Attribute { get; }

    /// <summary>The attributes whose change can change the answer.</summary>
    IReadOnlyList<UnitAttribute> AttributesInCondition { get; }

    bool CanApplyAttribute(IReadOnlyList<UnitAttribute> unitAttributes);
}
