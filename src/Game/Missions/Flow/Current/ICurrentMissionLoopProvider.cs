using Skyline.Missions.Phases;

namespace Skyline.Missions.Flow.Current;

/// <summary>Provides the loop of the running mission.</summary>
public interface ICurrentMissionLoopProvider
{
    /// <summary>Null between missions.</summary>
    IMissionLoop? CurrentMissionLoop { get; }
}
