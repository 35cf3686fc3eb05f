using Skyline.Ai;
using Skyline.Engine.Core.Injection;
using Skyline.Units;

namespace Skyline.Combat.Damage;

/// <summary>The combat manager of heroes and their allies.</summary>
public sealed class PlayerCombatManager : CombatManager
{
    private IActiveEnemyProvider _enemyProvider = null!;

    public override IReadOnlyList<IUnit> EnemyAround => _enemyProvider.AliveEnemies;

    public override IReadOnlyList<IUnit> Allies => [];

    public override IActiveEnemyProvider EnemyProvider => _enemyProvider;

    [Inject]
    public void Construct(IActiveEnemyProvider enemyProvider) => _enemyProvider = enemyProvider;
}
