using Skyline.Units;

namespace Skyline.Skills.Graph;

/// <summary>Lends each unit its own copy of a skill graph.</summary>
public interface ISkillContextPool
{
    /// <summary>The unit's copy, with its variables at their authored values.</summary>
    ISkillContext Rent(IUnit unit, SkillContext prototype);

    /// <summary>Frees all copies of a unit that is being removed.</summary>
    void Release(IUnit unit);
}
