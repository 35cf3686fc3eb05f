using System.Numerics;
using Skyline.World.Crowd;
using Skyline.World.Streaming.Grid;

namespace Skyline.World.Streaming.Objects;

/// <summary>A stretch between two waypoints on which a pedestrian may appear, as fractions of the way.</summary>
public sealed record NpcSpawnAreaSegment(CityCrowdWaypoint From, CityCrowdWaypoint To, Vector2 SpawnSegment) : ISpawnAreaSegment;
