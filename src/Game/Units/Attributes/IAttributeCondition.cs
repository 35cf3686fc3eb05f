namespace Skyline.Units.Attributes;

/// <summary>A rule about which attributes a unit holds.</summary>
public interface IAttributeCondition
{
    /// <summary>Every attribute that the rule looks at.</summary>
    IReadOnlyList<UnitAttribute> Attributes { get; }

    bool IsPassed(IReadOnlyList<UnitAttribute> unitAttributes);
}
