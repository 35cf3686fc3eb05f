using Skyline.Units;
using Skyline.Units.Conditions;
using Skyline.Units.Stats;

namespace Skyline.Content.Combat;

/// <summary>Passes while a unit's hits heal it.</summary>
internal sealed class HasLifeStealCondition : IUnitCondition
{
    public bool IsPassed(IUnit unit) => unit.Stats.GetStat(StatsUtility.VAMPIRISM_CHANCE) > 0f;
}
