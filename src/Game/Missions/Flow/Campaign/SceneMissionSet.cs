using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Missions.Flow.Campaign;

/// <summary>Consecutive missions of a chain that are played in one scene.</summary>
public sealed record SceneMissionSet(SceneId Scene, IReadOnlyList<MissionDatabaseEntry> MissionDatabaseEntries);
