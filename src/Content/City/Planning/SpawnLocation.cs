using System.Numerics;

namespace Skyline.Content.City.Planning;

/// <summary>A named open spot where missions, heroes and enemies can spawn. Its id is stable for a given seed.</summary>
public readonly record struct SpawnLocation(string Id, Vector3 Position, float Heading);
