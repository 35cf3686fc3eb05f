namespace Skyline.Units.Attributes;

/// <summary>Passes when all its rules do.</summary>
public sealed class DamageAttributesAndCondition : IDamageAttributeCondition
{
    public List<IDamageAttributeCondition> AndConditions { get; init; } = [];

    public bool IsPassed(IReadOnlyList<DamageAttribute> attributes) => AndConditions.TrueForAll(c => c.IsPassed(attributes));
}
