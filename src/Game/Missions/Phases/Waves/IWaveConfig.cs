using Skyline.Missions.Phases.Spawning;

namespace Skyline.Missions.Phases.Waves;

/// <summary>One group of enemies that enters a fight at once.</summary>
public interface IWaveConfig
{
    /// <summary>
    /// In a fixed list of waves: how much of the earlier ones' health (0 to 1) has to be gone before this one starts. In endless waves: how
    /// much of this one's has to be gone before the next starts.
    /// </summary>
    float GetSpawnNextCondition();

    /// <summary>False if the enemies first run from where they were created to their slots.</summary>
    bool GetInstantSpawnOnPoints();

    IReadOnlyList<ActionPoint> GetActionPoints();
}
