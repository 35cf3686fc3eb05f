/*
 * Tracks spawned enemies and shows their threat through animators. Each spawn or threat change
 * recomputes the display from the whole list. Depending on the configuration, either every enemy
 * shows its own threat or the player shows the highest threat aimed at them.
 */
using Skyline.Ai;
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Units.Creation;
using Skyline.Utilities;

namespace Skyline.Units.Player;

/// <inheritdoc cref="IDangerDetectorService"/>
public sealed class DangerDetectorService(
    IUnitFactory unitFactory, IPlayerProvider playerProvider, IGameFeaturesConfiguration gameFeaturesConfiguration)
    : IDangerDetectorService, INeedInitialize, IDisposable
{
    private readonly List<EnemyController> _enemies = [];
    /// <summary>
    /// Last threat computed for the player, kept so that a player who spawns later starts with it.
    /// </summary>
    private float _threat;

    public void Initialize()
    {
        unitFactory.OnSpawnUnit += OnUnitSpawn;
        playerProvider.OnSpawnPlayer += SpawnPlayer;
    }

    public void Dispose()
    {
        unitFactory.OnSpawnUnit -= OnUnitSpawn;
        playerProvider.OnSpawnPlayer -= SpawnPlayer;
    }

    private void SpawnPlayer(IUnit player) => player.Animator.SetThreat(_threat);

    private void OnUnitSpawn(IUnit unit)
    {
        // Only enemies driven by an EnemyController are tracked, because the controller's data
        // tells whom they target.
        if (unit.Team != UnitType.Enemy || unit.Body.Transform?.Get<EnemyController>() is not { } enemy)
        {
            return;
        }

        unit.Body.OnUnitDestroyed += UnitDestroyed;
        unit.State.OnThreatChanged += UpdateThreat;
        // Must precede the update, so that the newcomer's threat is counted.
        _enemies.Add(enemy);
        UpdateThreat();
    }

    private void UnitDestroyed(IUnit unit)
    {
        unit.Body.OnUnitDestroyed -= UnitDestroyed;
        unit.State.OnThreatChanged -= UpdateThreat;
        _enemies.RemoveAll(enemy => enemy.Unit == unit);
    }

    private void UpdateThreat()
    {
        if (!gameFeaturesConfiguration.IsDangerSenseEnabled)
        {
            return;
        }

        if (gameFeaturesConfiguration.ShowDangerOnEnemies)
        {
            _enemies.ForEach(static enemy => enemy.Unit.Animator.SetThreat(enemy.Unit.State.Threat));
            return;
        }

        // Starting from zero lets the value fall again. With 0.2 and 0.7 aimed at the player and
        // 0.9 at someone else, the result is 0.7.
        _threat = 0f;
        foreach (var enemy in _enemies)
        {
            if (enemy.Data?.Target is { } target && target == playerProvider.Player)
            {
                _threat = MathF.Max(_threat, enemy.Unit.State.Threat);
            }
        }

        playerProvider.Player?.Animator.SetThreat(_threat);
    }
}
