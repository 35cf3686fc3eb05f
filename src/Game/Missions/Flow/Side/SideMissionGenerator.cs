using System.Numerics;
using Skyline.Metagame.Core.Info;
using Skyline.Missions.Flow.Construction;
using Skyline.Missions.Flow.Side.Database;
using Skyline.Utilities.Collections;
using Skyline.Utilities.Randomness;

namespace Skyline.Missions.Flow.Side;

/// <inheritdoc cref="ISideMissionGenerator"/>
public sealed class SideMissionGenerator(IMissionsStructureConstructor missionsStructureConstructor) : ISideMissionGenerator
{
    public IMissionInfo GenerateMission(SideMissionDatabaseEntry mission)
    {
        var point = mission.MissionPoints.SelectRandom(RandomServiceProvider.GetDefault())
            ?? throw new InvalidOperationException($"The side mission '{mission.Name}' has no start point.");
        return missionsStructureConstructor.ConstructMission(
            MissionFamily.Side, point.PointId, new Vector3(0f, point.PrefabRotation, 0f), mission.MissionPrefabs, mission.Reward,
            mission.MetaGameType, mission.IndicatorType);
    }
}
