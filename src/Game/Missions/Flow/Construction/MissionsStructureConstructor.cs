using System.Numerics;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Flow.Types.Cinematic;
using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Environments;
using Skyline.Ui.Hud;

namespace Skyline.Missions.Flow.Construction;

/// <inheritdoc cref="IMissionsStructureConstructor"/>
public sealed class MissionsStructureConstructor(IMissionEnvironmentFactory missionEnvironmentFactory) : IMissionsStructureConstructor
{
    private readonly Dictionary<MissionEnvironmentId, MissionEnvironment> _missionEnvironments = [];

    public IMissionInfo ConstructMission(
        MissionFamily missionFamily, SpawnPointId missionSpawnPointId, Vector3 prefabRotation,
        IReadOnlyList<GameObjectAssetId> missionAssetIdSet, IReadOnlyList<IContent> rewards, CompleteScreenType completeScreenType,
        IndicatorType indicatorType)
    {
        var environment = missionEnvironmentFactory.Create(missionSpawnPointId, prefabRotation, missionAssetIdSet);
        var id = new MissionEnvironmentId(Guid.NewGuid().ToString());
        var data = new MissionBaseData(
            missionFamily, rewards, completeScreenType, id, environment.Object.Name, missionSpawnPointId, indicatorType,
            environment.EntryPoint);
        if (ConstructMissionInfo(data, environment) is not { } mission)
        {
            environment.Object.Destroy();
            throw new NotImplementedException($"MissionInfo constructor not implemented for {environment.MissionConfig.GetType().Name}");
        }

        _missionEnvironments.Add(id, environment);
        return mission;
    }

    public void DestroyMission(MissionEnvironmentId missionEnvironmentId)
    {
        if (_missionEnvironments.Remove(missionEnvironmentId, out var environment))
        {
            environment.Object.Destroy();
        }
    }

    private static MissionInfo? ConstructMissionInfo(
        MissionBaseData data, MissionEnvironment environment) => environment.MissionConfig switch
        {
            FightMissionConfig config => new FightMissionInfo(data, config),
            ChaseCarMissionConfig config => new ChaseCarMissionInfo(data, config),
            DialogAndBossFightMissionConfig config => new DialogAndBossFightMissionInfo(data, config),
            DeliveryMissionConfig config => new DeliveryMissionInfo(data, config),
            DefendObjectMissionConfig config => new DefendObjectMissionInfo(data, config),
            ReachPointMissionConfig config => new ReachPointMissionInfo(data, config),
            WebIntroTutorialMissionConfig config => new WebIntroTutorialMissionInfo(data, config),
            CinematicReachPointMissionConfig config => new CinematicReachPointMissionInfo(data, config),
            CinematicFightMissionConfig config => new CinematicFightMissionInfo(data, config),
            TimelineMissionConfig config => new TimelineMissionInfo(data, config),
            TimelineWebIntroTutorialMissionConfig config => new TimelineWebIntroTutorialMissionInfo(data, config),
            TimelineCinematicFightMissionConfig config => new TimelineCinematicFightMissionInfo(data, config, environment.Object),
            TimelineCinematicReachPointAndFightMissionConfig config =>
                new TimelineCinematicReachPointAndFightMissionInfo(data, config, environment.Object),
            _ => null,
        };
}
