namespace Skyline.Units.Conditions;

/// <summary>Passes while a reaction holds the unit.</summary>
public sealed class UnitHasActiveReactionsCondition : IUnitCondition
{
    public bool IsPassed(IUnit unit) => unit.CombatManager.ReactionManager.HasActive;
}
