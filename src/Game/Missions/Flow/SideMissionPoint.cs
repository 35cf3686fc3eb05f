using Skyline.Missions.Phases;

namespace Skyline.Missions.Flow;

/// <summary>A place where a side mission can be set up, and by how many degrees its environment is turned there.</summary>
public sealed record SideMissionPoint(float PrefabRotation, SpawnPointId PointId);
