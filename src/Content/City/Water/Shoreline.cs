using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Units;
using Skyline.Units.Areas;

namespace Skyline.Content.City.Water;

/// <summary>Defeats enemies who stay right above the water, from where they find no path back.</summary>
internal sealed class Shoreline(UnitDetectorAreaActions enemyActions) : Component
{
    /// <summary>Seconds in which whoever still finds a path has left, also after a blow.</summary>
    private const double Patience = 3;

    private readonly List<(IUnit Unit, double Since)> _enemies = [];

    protected override void OnTriggerEntered(Collider other)
    {
        if (other.Object.Get<IUnit>() is { IsActive: true, Team: UnitType.Enemy } enemy)
        {
            _enemies.Add((enemy, Runtime.Clock.GameTime));
        }
    }

    protected override void OnTriggerExited(Collider other)
    {
        var unit = other.Object.Get<IUnit>();
        _enemies.RemoveAll(enemy => enemy.Unit == unit || !enemy.Unit.IsExist);
    }

    protected override void OnFrame()
    {
        for (var i = _enemies.Count - 1; i >= 0; i--)
        {
            var (enemy, since) = _enemies[i];
            if (enemy is { IsExist: true, Body.IsGrounded: true } && Runtime.Clock.GameTime - since > Patience)
            {
                _enemies.RemoveAt(i);
                enemyActions.TryStart(enemy);
            }
        }
    }
}
