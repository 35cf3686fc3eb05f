using Skyline.Metagame.Core.Identifiers;
using Skyline.Missions.Phases;

namespace Skyline.Missions.Flow.Encounters.Database;

/// <inheritdoc cref="IEncounterMissionDatabase"/>
public sealed class EncounterMissionDatabase : IEncounterMissionDatabase
{
    public IReadOnlyList<EncounterMissionSceneSet> Encounters { get; init; } = [];

    public bool HasEncounters(SceneId scene) => Get(scene).Count > 0;

    public IReadOnlyList<EncounterMissionDatabaseEntity> Get(SceneId scene) =>
        [.. Encounters.Where(set => set.Scene == scene).SelectMany(static set => set.DatabaseEntities)];

    public IReadOnlyDictionary<SceneId, ILookup<SpawnPointId, EncounterCandidate>> BuildSceneSpawnPointIndex() =>
        Encounters.Select(static set => set.Scene).Distinct().ToDictionary(static scene => scene, IndexPoints);

    private ILookup<SpawnPointId, EncounterCandidate> IndexPoints(SceneId scene) => Get(scene)
        .SelectMany(static entity => entity.MissionPointSet, static (entity, point) => new EncounterCandidate(entity, point))
        .ToLookup(static candidate => candidate.Point.PointId);
}
