using Skyline.Units.Presets;

namespace Skyline.Units.Stats;

/// <summary>A unit's stats, and the last hits it took and dealt.</summary>
public interface IUnitStats : IStatsStorage, IStatsStorageOperations
{
    /// <summary>Raised with the names of the affected stats.</summary>
    event Action<string[]>? StatsChanged;

    UnitPreset Preset { get; }

    IStats DynamicStats { get; }

    IStats StaticStats { get; }

    LastHitData LastHit { get; set; }

    LastAttack LastAttack { get; set; }

    /// <summary>Once, when the unit is made.</summary>
    void InitStats(UnitPreset preset, IUnitLevelStatsProvider levelStats, float power);
}
