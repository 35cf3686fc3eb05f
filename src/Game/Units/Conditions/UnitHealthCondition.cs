namespace Skyline.Units.Conditions;

/// <summary>Passes above a share of the full health.</summary>
public sealed class UnitHealthCondition : IUnitCondition
{
    public float Health { get; init; }

    public bool IsPassed(IUnit unit) => unit.Health.Normalize > Health;
}
