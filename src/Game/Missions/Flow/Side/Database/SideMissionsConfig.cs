using Skyline.Guidance.Tutorials.Conditions;

namespace Skyline.Missions.Flow.Side.Database;

/// <summary>The settings that all side missions share.</summary>
public sealed class SideMissionsConfig
{
    /// <summary>Metres from its start point within which a side mission counts as reached.</summary>
    public float SideMissionReachDistance { get; init; }

    /// <summary>Must hold for side missions to be offered.</summary>
    public required ITutorialCondition SpawnSideMissionsCondition { get; init; }
}
