using Skyline.Units;

namespace Skyline.Skills.Graph;

/// <summary>Releases the pooled contexts of a unit's graph skills.</summary>
public interface ISkillContextPool
{
    void Release(IUnit unit);
}
