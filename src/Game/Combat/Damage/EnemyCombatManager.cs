using Skyline.Ai;
using Skyline.Engine.Core.Injection;
using Skyline.Units;

namespace Skyline.Combat.Damage;

/// <summary>The combat manager of enemies, whose AI holds their targets.</summary>
public sealed class EnemyCombatManager : CombatManager
{
    private IActiveEnemyProvider _enemyProvider = null!;
    private IBotTargetsStorage _targetsStorage = null!;

    public override IReadOnlyList<IUnit> EnemyAround => _targetsStorage.Targets;

    public override IReadOnlyList<IUnit> Allies => _enemyProvider.AliveEnemies;

    public override IActiveEnemyProvider EnemyProvider => _enemyProvider;

    [Inject]
    public void Construct(IActiveEnemyProvider enemyProvider, IBotTargetsStorage targetsStorage)
    {
        _enemyProvider = enemyProvider;
        _targetsStorage = targetsStorage;
    }
}
