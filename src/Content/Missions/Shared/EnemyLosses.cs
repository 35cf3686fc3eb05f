using Skyline.Ai;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Content.Missions.Shared;

/// <summary>Something that happens whenever an enemy of one kind has been beaten.</summary>
internal sealed class EnemyLosses(UnitId kind, Action act) : Component
{
    private IActiveEnemyProvider _enemies = null!;
    private int _alive;

    [Inject]
    public void Construct(IActiveEnemyProvider enemies) => _enemies = enemies;

    protected override void OnFrame()
    {
        var alive = 0;
        for (var i = 0; i < _enemies.AliveEnemies.Count; i++)
        {
            alive += _enemies.AliveEnemies[i].Stats.Preset?.Id == kind ? 1 : 0;
        }

        for (; _alive > alive; _alive--)
        {
            act();
        }

        _alive = alive;
    }
}
