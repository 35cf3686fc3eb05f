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
            .Where(id => id != campaignMission.CurrentMissionInfo?.MissionStartPoint)
            .Where(id => id != sideMission.CurrentMissionInfo?.MissionStartPoint)
            .Select(spawnPoints.Get)
            .Where(point => IsInRange(DistanceTo(point)) && !point.IsInsideLocker)
            .MinBy(DistanceTo)?.Id;

        float DistanceTo(ISpawnPoint point) => Vector3.Distance(player, point.Position);
    }

    private bool IsInRange(float distance) =>
        distance >= configuration.MinEncounterAppearanceDistance && distance <= configuration.MaxEncounterAppearanceDistance;
}
