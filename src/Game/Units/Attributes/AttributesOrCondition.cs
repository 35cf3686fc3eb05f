namespace Skyline.Units.Attributes;

/// <summary>Passes when one of its rules does.</summary>
public sealed class AttributesOrCondition : IAttributeCondition
{
    private IReadOnlyList<UnitAttribute>? _attributes;

    public List<IAttributeCondition> OrConditions { get; init; } = [];

    public IReadOnlyList<UnitAttribute> Attributes => _attributes ??= [.. OrConditions.SelectMany(static c => c.Attributes)];

    public bool IsPassed(IReadOnlyList<UnitAttribute> unitAttributes)
    {
        foreach (var condition in OrConditions)
        {
            if (condition.IsPassed(unitAttributes))
            {
                return true;
            }
        }

        return false;
    }
}
