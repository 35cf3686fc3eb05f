/*
 * Builds a series' steps from its configuration and exposes them as a read-only list. Creating the
 * steps also adds their skills to the unit's active skills. Availability is evaluated on each
 * read, while the impact is fixed at construction.
 */
using System.Collections;
using Skyline.Units;
using Skyline.Units.Stats;

namespace Skyline.Ai.Series;

/// <inheritdoc cref="ISkillsSeries"/>
public sealed class SkillsSeries : ISkillsSeries
{
    private readonly IUnit _unit;
    private readonly SkillsSeriesConfig _configuration;
    private readonly List<ISkillsSeriesStep> _steps;

    public SkillsSeries(IUnit unit, SkillsSeriesConfig configuration)
    {
        _unit = unit;
        _configuration = configuration;
        _steps = [.. configuration.Skills.Select(step => new SkillsSeriesStep(unit, step))];
        var multiplier = unit.Stats.GetStat(StatsUtility.BASE_DAMAGE_MULTIPLIER);
        // A multiplier of 0 counts as 1, so the series keeps its worth; with 1.5 and steps of 10
        // and 20 the impact is 45.
        AttackImpact = (multiplier == 0f ? 1f : multiplier) * _steps.Sum(static step => step.AttackImpact);
    }

    public bool IsAvailable => _configuration.IsAvailable.IsPassed(_unit);

    public float AttackImpact { get; }

    public float AttackTime => 1f;

    public int Count => _steps.Count;

    public ISkillsSeriesStep this[int index] => _steps[index];

    public IEnumerator<ISkillsSeriesStep> GetEnumerator() => _steps.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
