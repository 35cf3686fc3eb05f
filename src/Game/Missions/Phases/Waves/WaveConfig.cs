using Skyline.Missions.Phases.Spawning;

namespace Skyline.Missions.Phases.Waves;

/// <inheritdoc cref="IWaveConfig"/>
public sealed class WaveConfig : IWaveConfig
{
    /// <inheritdoc cref="IWaveConfig.GetSpawnNextCondition"/>
    public float SpawnNextCondition { get; init; }

    /// <inheritdoc cref="IWaveConfig.GetInstantSpawnOnPoints"/>
    public bool InstantSpawnOnPoints { get; init; }

    /// <summary>Where the enemies appear.</summary>
    public IReadOnlyList<ActionPoint> ActionPoints { get; init; } = [];

    public float GetSpawnNextCondition() => SpawnNextCondition;

    public bool GetInstantSpawnOnPoints() => InstantSpawnOnPoints;

    public IReadOnlyList<ActionPoint> GetActionPoints() => ActionPoints;
}
