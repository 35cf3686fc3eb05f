using Skyline.Missions.Flow.Side.Database;

namespace Skyline.Missions.Flow.Side;

/// <summary>Places a side mission at a random one of its points.</summary>
public interface ISideMissionGenerator
{
    IMissionInfo GenerateMission(SideMissionDatabaseEntry mission);
}
