namespace Skyline.Units.Conditions;

/// <summary>Passes above a fraction of the maximum health.</summary>
public sealed class UnitHealthCondition : IUnitCondition
{
    public float Health { get; init; }

    public bool IsPassed(IUnit unit) => unit.Health.Normalize > Health;
}
