using System.Numerics;

namespace Skyline.Content.City.Planning;

/// <summary>A named place with room around it, where missions, heroes and enemies can appear. Its id stays the same for a seed.</summary>
public readonly record struct SpawnPlace(string Id, Vector3 Position, float Heading);
