using System.Numerics;
using Skyline.Skills.Framework;

namespace Skyline.Ai.Series;

/// <summary>One step of a unit's attack series.</summary>
public interface ISkillsSeriesStep
{
    Vector2 UseSkillDelay { get; }

    Vector2 UseSkillDistance { get; }

    IActiveSkill Skill { get; }

    float AttackImpact { get; }
}
