namespace Skyline.Units.Conditions;

/// <summary>Passes when one of its rules does.</summary>
public sealed class UnitOrCondition : IUnitCondition
{
    public List<IUnitCondition> OrConditions { get; init; } = [];

    public bool IsPassed(IUnit unit)
    {
        foreach (var condition in OrConditions)
        {
            if (condition.IsPassed(unit))
            {
                return true;
            }
        }

        return false;
    }
}
