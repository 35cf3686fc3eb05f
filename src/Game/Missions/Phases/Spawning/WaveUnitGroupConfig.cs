using Skyline.Units.Presets;

namespace Skyline.Missions.Phases.Spawning;

/// <summary>Identical enemies of an action point.</summary>
public sealed record WaveUnitGroupConfig(int Count, UnitPreset Preset)
{
    /// <summary>Applied to each enemy when it is activated.</summary>
    public IReadOnlyList<ISpawnBehaviour> SpawnBehaviours { get; init; } = [];
}
