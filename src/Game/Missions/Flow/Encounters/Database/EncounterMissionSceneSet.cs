using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Missions.Flow.Encounters.Database;

/// <summary>Encounters of one scene; several sets may name the same scene.</summary>
public sealed record EncounterMissionSceneSet(SceneId Scene, IReadOnlyList<EncounterMissionDatabaseEntity> DatabaseEntities);
