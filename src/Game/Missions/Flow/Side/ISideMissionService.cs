using Skyline.Missions.Flow.Side.Database;

namespace Skyline.Missions.Flow.Side;

/// <summary>Runs one side mission at a time. A mission that has ended stays current until it is destroyed.</summary>
public interface ISideMissionService
{
    Task StartMission(SideMissionChainDatabaseEntry chain, SideMissionDatabaseEntry mission);

    void DestroyCurrentMission();
}
