/*
 * Ties one configured skill to a unit: construction adds the skill's model to the unit's active
 * skills, and the delay and distance come straight from the configuration.
 */
using System.Numerics;
using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Ai.Series;

/// <inheritdoc cref="ISkillsSeriesStep"/>
public sealed class SkillsSeriesStep : ISkillsSeriesStep
{
    private readonly IUnit _unit;
    private readonly SkillsSeriesStepConfig _stepConfig;

    public SkillsSeriesStep(IUnit unit, SkillsSeriesStepConfig stepConfig)
    {
        _unit = unit;
        _stepConfig = stepConfig;
        AttackImpact = stepConfig.Skill.AttackImpact;
        unit.CombatManager.ActiveSkills.Add(stepConfig.Skill);
    }

    public Vector2 UseSkillDelay => _stepConfig.Delay;

    public Vector2 UseSkillDistance => _stepConfig.UseSkillDistance;

    /// <summary>
    /// Each read calls Add again and returns its result; no skill instance is kept here.
    /// </summary>
    public IActiveSkill Skill => _unit.CombatManager.ActiveSkills.Add(_stepConfig.Skill);

    public float AttackImpact { get; }
}
