using Skyline.Missions.Phases;

namespace Skyline.Missions.Flow.Side.Database;

/// <summary>A position and yaw in degrees at which a side mission can be set up.</summary>
public sealed record SideMissionPoint(float PrefabRotation, SpawnPointId PointId);
