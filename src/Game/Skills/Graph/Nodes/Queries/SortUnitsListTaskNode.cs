/*
 * Filters the list in the variable into a list the node owns, then points the variable at that, so
 * a list from elsewhere keeps its units.
 */
using Skyline.Skills.Graph.Variables.Types;
using Skyline.Units;
using Skyline.Units.Conditions;

namespace Skyline.Skills.Graph.Nodes.Queries;

/// <summary>Keeps the units of a list that pass a condition.</summary>
public sealed class SortUnitsListTaskNode : TwoSideSkillNode
{
    public required UnitConditionPreset ConditionPreset { get; init; }

    public required UnitListSharedVariable Units { get; init; }

    protected override void OnEnter()
    {
        if (Units.Value is not { } units)
        {
            return;
        }

        // Compared by reference: when the variable still holds this node's own list, Clear would
        // empty the very units to be filtered.
        if (units != CachedUnits)
        {
            CachedUnits.Clear();
            CachedUnits.AddRange(units);
        }

        CachedUnits.RemoveAll(Fails);
        Units.Value = CachedUnits;
    }

    private List<AbstractUnit> CachedUnits => field ??= [];

    private Predicate<AbstractUnit> Fails => field ??= unit => !ConditionPreset.Condition.IsPassed(unit);
}
