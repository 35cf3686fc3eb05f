using System.Numerics;
using Skyline.Skills.Framework;

namespace Skyline.Ai.Series;

/// <summary>One skill of an attack series.</summary>
public sealed class SkillsSeriesStepConfig
{
    /// <summary>Range of the random wait before the skill, in seconds; the danger sign already shows during it.</summary>
    public Vector2 Delay { get; init; }

    /// <summary>Smallest and largest gap between the colliders of enemy and target at which the skill is used.</summary>
    public Vector2 UseSkillDistance { get; init; }

    public required ActiveSkillModel Skill { get; init; }
}
