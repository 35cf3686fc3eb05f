using Skyline.Metagame.Core.Info;

namespace Skyline.Missions.Flow.Current;

/// <summary>Provides the chain of the running mission and its position in it.</summary>
public interface ICurrentMissionDataProvider
{
    /// <summary>Null between missions.</summary>
    IMissionChainDatabaseEntry? GetCurrentMissionData();

    /// <summary>One-based.</summary>
    int GetCurrentMissionIndex();
}
