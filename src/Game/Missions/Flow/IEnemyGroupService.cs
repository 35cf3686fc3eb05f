using Skyline.Ai;
using Skyline.Units;

namespace Skyline.Missions.Flow;

/// <summary>Finds enemies that belong together.</summary>
public interface IEnemyGroupService
{
    IReadOnlyList<IUnit> Get(EnemyGroupId groupId);
}
