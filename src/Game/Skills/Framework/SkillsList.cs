/*
 * Bundles active skills, passive skills and optional counter reactions; both lists start empty,
 * and the reactions may be null.
 */
using Skyline.Combat.Counters;
using Skyline.Skills.Framework.Passive;

namespace Skyline.Skills.Framework;

/// <summary>The skills that a preset starts with.</summary>
public sealed class SkillsList
{
    public List<ActiveSkillContainer> ActiveSkills { get; init; } = [];

    public List<PassiveSkillModel> PassiveSkills { get; init; } = [];

    public UnitCounterReactionsConfig? CounterReactions { get; init; }
}
