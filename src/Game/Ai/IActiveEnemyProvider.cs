using Skyline.Engine.Core.Reactive;
using Skyline.Units;

namespace Skyline.Ai;

/// <summary>The enemies of the running mission.</summary>
public interface IActiveEnemyProvider
{
    IReadOnlyReactiveCollection<EnemyController> ActiveEnemy { get; }

    IReadOnlyList<IUnit> AliveEnemies { get; }

    /// <summary>Also the dead, until they are gone.</summary>
    IReadOnlyList<IUnit> AllEnemies { get; }

    void ActivateEnemy(EnemyController enemy);

    void DisableEnemy(EnemyController enemy);
}
