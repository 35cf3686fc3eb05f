using System.Numerics;
using Skyline.Ai.Series;
using Skyline.Skills.Framework;
using Skyline.Units.Conditions;

namespace Skyline.Content.Enemies.Shared;

/// <summary>Builds attack series. Ranges are gaps between the colliders, in metres.</summary>
public static class AttackSeries
{
    public static readonly Vector2 AnyRange = Within(1000f);

    /// <summary>Keeps two attackers from striking in unison.</summary>
    private static readonly Vector2 Hesitation = new(0.05f, 0.3f);

    /// <summary>Includes bodies that overlap.</summary>
    public static Vector2 Within(float gap) => new(-0.5f, gap);

    public static SkillsSeriesConfig Of(ActiveSkillModel skill, Vector2 range, IUnitCondition? condition = null) => new()
    {
        IsAvailable = condition ?? new UnitAndCondition(),
        Skills = [new SkillsSeriesStepConfig { Skill = skill, UseSkillDistance = range, Delay = Hesitation }],
    };

    /// <summary>Appends a skill that follows at once, wherever the target is.</summary>
    public static SkillsSeriesConfig Then(this SkillsSeriesConfig series, ActiveSkillModel skill) => new()
    {
        IsAvailable = series.IsAvailable,
        Skills = [.. series.Skills, new SkillsSeriesStepConfig { Skill = skill, UseSkillDistance = AnyRange }],
    };
}
