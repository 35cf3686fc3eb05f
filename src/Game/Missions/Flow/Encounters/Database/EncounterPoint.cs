using Skyline.Missions.Phases;

namespace Skyline.Missions.Flow.Encounters.Database;

/// <summary>A position and yaw in degrees at which an encounter can appear.</summary>
public sealed record EncounterPoint(float PrefabRotation, SpawnPointId PointId);
