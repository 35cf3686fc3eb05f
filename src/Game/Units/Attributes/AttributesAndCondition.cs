namespace Skyline.Units.Attributes;

/// <summary>Passes when all its rules do.</summary>
public sealed class AttributesAndCondition : IAttributeCondition
{
    private IReadOnlyList<UnitAttribute>? _attributes;

    public List<IAttributeCondition> AndConditions { get; init; } = [];

    public IReadOnlyList<UnitAttribute> Attributes => _attributes ??= [.. AndConditions.SelectMany(static c => c.Attributes)];

    public bool IsPassed(IReadOnlyList<UnitAttribute> unitAttributes)
    {
        foreach (var condition in AndConditions)
        {
            if (!condition.IsPassed(unitAttributes))
            {
                return false;
            }
        }

        return true;
    }
}
