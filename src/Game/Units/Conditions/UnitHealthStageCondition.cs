using Skyline.Skills.Graph;

namespace Skyline.Units.Conditions;

/// <summary>Compares the unit's health stage.</summary>
public sealed class UnitHealthStageCondition : IUnitCondition
{
    public LogicOperator UnitStage { get; init; }

    public int Stage { get; init; }

    public bool IsPassed(IUnit unit)
    {
        var order = unit.State.HealthStage.CompareTo(Stage);
        return UnitStage switch
        {
            LogicOperator.Equal => order == 0,
            LogicOperator.NotEqual => order != 0,
            LogicOperator.More => order > 0,
            LogicOperator.Less => order < 0,
            LogicOperator.MoreOrEqual => order >= 0,
            LogicOperator.LessOrEqual => order <= 0,
            _ => true,
        };
    }
}
