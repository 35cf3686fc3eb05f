using Skyline.Units.Conditions;

namespace Skyline.Ai.Series;

/// <summary>The skills that an enemy uses in a row for one attack token.</summary>
public sealed class SkillsSeriesConfig
{
    /// <summary>Evaluated when the enemy's health stage or weapon changes; passes always by default.</summary>
    public IUnitCondition IsAvailable { get; init; } = new UnitAndCondition();

    public SkillsSeriesStepConfig[] Skills { get; init; } = [];
}
