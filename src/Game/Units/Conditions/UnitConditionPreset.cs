namespace Skyline.Units.Conditions;

/// <summary>A rule that several assets share.</summary>
public sealed class UnitConditionPreset
{
    public required IUnitCondition Condition { get; init; }
}
