using System.Numerics;

namespace Skyline.Content.City.Planning;

/// <summary>A long edge that a perched hero can walk along.</summary>
/// <param name="Position">The middle of its top.</param>
/// <param name="Heading">Points across it.</param>
public readonly record struct Ledge(Vector3 Position, float Heading, float Length, float Width);
