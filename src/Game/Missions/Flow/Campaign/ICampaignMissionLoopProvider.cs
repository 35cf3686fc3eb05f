using Skyline.Missions.Phases;

namespace Skyline.Missions.Flow.Campaign;

/// <summary>Provides the loop of the running campaign mission.</summary>
public interface ICampaignMissionLoopProvider
{
    /// <summary>Null between missions.</summary>
    IMissionLoop? CurrentMissionLoop { get; }
}
