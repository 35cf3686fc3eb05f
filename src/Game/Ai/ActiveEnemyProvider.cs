/*
 * Tracks enemies in three collections with different lifetimes: active controllers, the living
 * units among them, and units that stay known until they are destroyed. ActivateEnemy fills the
 * collections and subscribes to the unit's events, while DisableEnemy and the two event handlers
 * take entries out again. Disabling an enemy doesn't remove its unit from AllEnemies; that waits
 * for the destroy event.
 */
using Skyline.Engine.Core.Reactive;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Ai;

/// <inheritdoc cref="IActiveEnemyProvider"/>
public sealed class ActiveEnemyProvider : IActiveEnemyProvider
{
    private readonly ReactiveCollection<EnemyController> _enemyControllers = [];
    private readonly List<IUnit> _aliveEnemies = [];
    private readonly List<IUnit> _allEnemies = [];

    public IReadOnlyReactiveCollection<EnemyController> ActiveEnemy => _enemyControllers;

    public IReadOnlyList<IUnit> AliveEnemies => _aliveEnemies;

    public IReadOnlyList<IUnit> AllEnemies => _allEnemies;

    public void ActivateEnemy(EnemyController enemy)
    {
        var unit = enemy.Unit;
        // A unit stays in this list through DisableEnemy, so activating it again must not
        // subscribe EnemyDestroy twice.
        if (!_allEnemies.Contains(unit))
        {
            _allEnemies.Add(unit);
            unit.Body.OnUnitDestroyed += EnemyDestroy;
        }

        if (_enemyControllers.Contains(enemy))
        {
            return;
        }

        _enemyControllers.Add(enemy);
        if (IsAlive(unit))
        {
            _aliveEnemies.Add(unit);
            unit.DeathHandler.OnDead += EnemyDead;
        }
    }

    public void DisableEnemy(EnemyController enemy)
    {
        _enemyControllers.Remove(enemy);
        _aliveEnemies.Remove(enemy.Unit);
        enemy.Unit.DeathHandler.OnDead -= EnemyDead;
    }

    private static bool IsAlive(IUnit unit) => !UnitUtils.HasAnyAttribute(unit, UnitAttributesUtility.DeadAttributes);

    /// <summary>
    /// OnDead names no unit, so the whole list is swept for units that now have a dead attribute.
    /// </summary>
    private void EnemyDead() => _aliveEnemies.RemoveAll(static unit => !IsAlive(unit));

    private void EnemyDestroy(IUnit unit)
    {
        unit.Body.OnUnitDestroyed -= EnemyDestroy;
        _allEnemies.Remove(unit);
    }
}
