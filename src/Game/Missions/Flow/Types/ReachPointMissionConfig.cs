using Skyline.Metagame.Core.Info;
using Skyline.Missions.Phases.Travel;

namespace Skyline.Missions.Flow.Types;

/// <summary>The player has to get to the mission's start point.</summary>
public sealed record ReachPointMissionConfig : MissionConfig
{
    public override MissionType Type => MissionType.ReachPoint;

    /// <summary>Metres within which the point is reached. A player who starts within them has to leave first.</summary>
    public float DetectDistance { get; init; }

    /// <summary>Markers that stand at the point.</summary>
    public IReadOnlyList<GameObjectTransformConfig> SpawnPointIndicators { get; init; } = [];
}
