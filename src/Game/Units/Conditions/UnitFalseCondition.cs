namespace Skyline.Units.Conditions;

/// <summary>Never passes.</summary>
public sealed class UnitFalseCondition : IUnitCondition
{
    public bool IsPassed(IUnit unit) => false;
}
