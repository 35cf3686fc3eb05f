using System.Numerics;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Missions.Phases;
using Skyline.Ui.Hud;

namespace Skyline.Missions.Flow.Construction;

/// <summary>Places missions in the city and removes them again.</summary>
public interface IMissionsStructureConstructor
{
    /// <summary>The rotation is in Euler degrees.</summary>
    IMissionInfo ConstructMission(
        MissionFamily missionFamily, SpawnPointId missionSpawnPointId, Vector3 prefabRotation,
        IReadOnlyList<GameObjectAssetId> missionAssetIdSet, IReadOnlyList<IContent> rewards, CompleteScreenType completeScreenType,
        IndicatorType indicatorType);

    /// <summary>Ignores an unknown id.</summary>
    void DestroyMission(MissionEnvironmentId missionEnvironmentId);
}
