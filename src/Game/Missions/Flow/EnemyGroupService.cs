using Skyline.Ai;
using Skyline.Units;

namespace Skyline.Missions.Flow;

/// <inheritdoc cref="IEnemyGroupService"/>
public sealed class EnemyGroupService(IActiveEnemyProvider activeEnemyProvider) : IEnemyGroupService
{
    public IReadOnlyList<IUnit> Get(EnemyGroupId groupId) =>
        [.. activeEnemyProvider.ActiveEnemy.Where(enemy => enemy.EnemyGroup == groupId).Select(static enemy => enemy.Unit)];
}
