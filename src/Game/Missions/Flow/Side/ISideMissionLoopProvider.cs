using Skyline.Missions.Phases;

namespace Skyline.Missions.Flow.Side;

/// <summary>Provides the loop of the running side mission.</summary>
public interface ISideMissionLoopProvider
{
    /// <summary>Null until one is started.</summary>
    IMissionLoop? CurrentMissionLoop { get; }
}
