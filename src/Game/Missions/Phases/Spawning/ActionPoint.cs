using System.Numerics;
using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Units.Presets;

namespace Skyline.Missions.Phases.Spawning;

/// <summary>Anchors some of a wave's enemies in a formation. Units are numbered from 0 across its groups.</summary>
public sealed class ActionPoint : Component
{
    private SpawnVariantsConfig _spawnVariantsConfig = null!;

    public IReadOnlyList<WaveUnitGroupConfig> UnitGroupConfigs { get; set; } = [];

    public SpawnVariantType SpawnVariantType { get; set; }

    /// <summary>Where the units are created before they run to their slots; null creates them in their slots.</summary>
    public SceneObject? InstancePoint { get; set; }

    [Inject]
    public void Construct(IConfigProviderService configProviderService) =>
        _spawnVariantsConfig = configProviderService.Get<SpawnVariantsConfig>()!;

    public int GetTotalUnitsCount() => UnitGroupConfigs.Sum(static group => group.Count);

    public UnitPreset GetUnitPresetByIndex(int unitIndex) => GetWaveUnitConfig(unitIndex).Preset;

    public IReadOnlyList<ISpawnBehaviour> GetUnitSpawnBehavioursByIndex(int unitIndex) => GetWaveUnitConfig(unitIndex).SpawnBehaviours;

    /// <summary>The unit's slot in the formation, with a new random offset on every call.</summary>
    public (Vector3 Position, Quaternion Rotation) GetActionPointInfo(int unitIndex) => _spawnVariantsConfig
        .GetSpawnScheme(SpawnVariantType)
        .GetSpawnPosition(Object.Position, Object.Rotation, unitIndex, GetTotalUnitsCount(), addRandomOffset: true);

    /// <summary>Where the unit is created.</summary>
    public (Vector3 Position, Quaternion Rotation) GetInstancePointInfo(int unitIndex) =>
        InstancePoint is { } point ? (point.Position, point.Rotation) : GetActionPointInfo(unitIndex);

    private WaveUnitGroupConfig GetWaveUnitConfig(int unitIndex)
    {
        var total = 0;
        foreach (var group in UnitGroupConfigs)
        {
            total += group.Count;
            if (unitIndex < total)
            {
                return group;
            }
        }

        throw new InvalidOperationException($"{nameof(unitIndex)}({unitIndex}) is greater than the number of units");
    }
}
