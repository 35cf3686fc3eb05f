using System.Numerics;
using Skyline.Ai;
using Skyline.Units.Presets;

namespace Skyline.Units.Creation;

/// <summary>Creates all units.</summary>
public interface IUnitFactory
{
    event Action<IUnit>? OnSpawnUnit;

    /// <summary>After <see cref="OnSpawnUnit"/>.</summary>
    event Action<IUnit>? OnSpawnPlayer;

    /// <summary>The most recently spawned player unit.</summary>
    IUnit? Player { get; }

    IUnit SpawnPlayer(UnitPreset preset, Vector3 position, Quaternion rotation, float healthNormalized, float attackPower);

    IUnit SpawnPlayerCompanion(UnitPreset preset, Vector3 position, Quaternion rotation);

    /// <summary>An enemy can be spawned inactive until its wave begins.</summary>
    IUnit SpawnEnemy(
        UnitPreset preset, Vector3 position, Quaternion rotation, BotsBrainId botsBrainId, EnemyGroupId enemyGroupId,
        bool activateGameObject);

    IUnit SpawnNeutral(UnitPreset preset, Vector3 position, Quaternion rotation);
}
