namespace Skyline.Units.Attributes;

/// <summary>Passes when one of its rules does.</summary>
public sealed class DamageAttributesOrCondition : IDamageAttributeCondition
{
    public List<IDamageAttributeCondition> OrConditions { get; init; } = [];

    public bool IsPassed(IReadOnlyList<DamageAttribute> attributes) => OrConditions.Exists(c => c.IsPassed(attributes));
}
