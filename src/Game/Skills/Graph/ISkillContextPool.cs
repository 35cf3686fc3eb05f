using Skyline.Units;

namespace Skyline.Skills.Graph;

/// <summary>Frees what a unit's graph skills had on loan.</summary>
public interface ISkillContextPool
{
    void Release(IUnit unit);
}
