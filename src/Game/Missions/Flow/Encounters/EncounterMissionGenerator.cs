using System.Numerics;
using Skyline.Metagame.Core.Configuration.Missions;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Missions.Flow.Campaign;
using Skyline.Missions.Flow.Construction;
using Skyline.Missions.Flow.Encounters.Database;
using Skyline.Missions.Flow.Side;
using Skyline.Missions.Phases;
using Skyline.Services.Scenes;
using Skyline.Ui.Hud;
using Skyline.Units.Player;
using Skyline.Utilities.Collections;
using Skyline.Utilities.Randomness;

namespace Skyline.Missions.Flow.Encounters;

/// <inheritdoc cref="IEncounterMissionGenerator"/>
public sealed class EncounterMissionGenerator(
    IEncounterMissionDatabase database,
    IEncounterMissionConfiguration configuration,
    ISceneService sceneService,
    ISpawnPointsProvider spawnPoints,
    IPlayerProvider playerProvider,
    ICampaignMissionInfoProvider campaignMission,
    ISideMissionInfoProvider sideMission,
    IMissionsStructureConstructor missionsStructureConstructor) : IEncounterMissionGenerator
{
    private readonly IReadOnlyDictionary<SceneId, ILookup<SpawnPointId, EncounterCandidate>> _sceneSpawnPointIndex =
        database.BuildSceneSpawnPointIndex();

    public IMissionInfo? TryGenerate()
    {
        if (!_sceneSpawnPointIndex.TryGetValue(sceneService.CurrentSceneId, out var points)
            || FindClosestAvailablePoint(points.Select(static point => point.Key)) is not { } closest)
        {
            return null;
        }

        var (entity, point) = points[closest].SelectRandom(RandomServiceProvider.GetDefault())!;
        return TryGenerate(entity, point);
    }

    public IMissionInfo TryGenerate(EncounterMissionDatabaseEntity databaseEntity, EncounterPoint encounterPoint) =>
        missionsStructureConstructor.ConstructMission(
            MissionFamily.Encounter, encounterPoint.PointId, new Vector3(0f, encounterPoint.PrefabRotation, 0f),
            [databaseEntity.MissionPrefab], databaseEntity.Reward, CompleteScreenType.Skills, IndicatorType.Encounter);

    private SpawnPointId? FindClosestAvailablePoint(IEnumerable<SpawnPointId> ids)
    {
        var player = playerProvider.Player!.Body.Position;
        return ids
            .Select(spawnPoints.Get)
            .Where(point => IsInRange(DistanceTo(point)) && !point.IsInsideLocker)
            .Where(point => !IsTooNearTo(campaignMission.CurrentMissionInfo, point) && !IsTooNearTo(sideMission.CurrentMissionInfo, point))
            .MinBy(DistanceTo)?.Id;

        float DistanceTo(ISpawnPoint point) => Vector3.Distance(player, point.Position);
    }

    /// <summary>Whether the fight could reach the place at which the encounter would give way to the mission.</summary>
    private bool IsTooNearTo(IMissionInfo? mission, ISpawnPoint point) => mission is not null
        && (point.Id == mission.MissionStartPoint
            || (configuration.CanSkipForCampaignMission(mission.Type)
                && Vector3.Distance(point.Position, spawnPoints.Get(mission.MissionStartPoint).Position)
                    <= configuration.GetDistanceToCampaignMissionForSkip(mission.Type) + configuration.EncounterAcceptanceDistance));

    private bool IsInRange(float distance) =>
        distance >= configuration.MinEncounterAppearanceDistance && distance <= configuration.MaxEncounterAppearanceDistance;
}
