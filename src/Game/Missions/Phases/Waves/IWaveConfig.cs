using Skyline.Missions.Phases.Spawning;

namespace Skyline.Missions.Phases.Waves;

/// <summary>One group of enemies that enters a fight at once.</summary>
public interface IWaveConfig
{
    /// <summary>
    /// In a fixed list, the share of the earlier waves' health to be gone before this wave starts; in endless waves, the share of its own
    /// before the next.
    /// </summary>
    float GetSpawnNextCondition();

    /// <summary>False if the enemies first run from where they were created to their slots.</summary>
    bool GetInstantSpawnOnPoints();

    IReadOnlyList<ActionPoint> GetActionPoints();
}
