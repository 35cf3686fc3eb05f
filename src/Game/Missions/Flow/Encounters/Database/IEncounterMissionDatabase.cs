using Skyline.Metagame.Core.Identifiers;
using Skyline.Missions.Phases;

namespace Skyline.Missions.Flow.Encounters.Database;

/// <summary>The encounters of all scenes.</summary>
public interface IEncounterMissionDatabase
{
    bool HasEncounters(SceneId scene);

    IReadOnlyList<EncounterMissionDatabaseEntity> Get(SceneId scene);

    /// <summary>For each scene, what can appear at each of its points.</summary>
    IReadOnlyDictionary<SceneId, ILookup<SpawnPointId, EncounterCandidate>> BuildSceneSpawnPointIndex();
}
