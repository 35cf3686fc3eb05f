using System.Numerics;
using Skyline.World.Roads;
using Skyline.World.Streaming.Grid;

namespace Skyline.World.Cars;

/// <summary>A stretch of a lane on which a car may appear, as fractions of the lane.</summary>
public sealed record CarSpawnAreaSegment(Road Road, int Lane, Vector2 SpawnSegment) : ISpawnAreaSegment;
