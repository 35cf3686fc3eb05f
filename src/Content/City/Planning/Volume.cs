using Skyline.Engine.Numerics;

namespace Skyline.Content.City.Planning;

/// <summary>
/// A box of a building with walls of one kind, seen from one height to another. What is solid reaches down to the ground,
/// so that nobody snags on a seam.
/// </summary>
public readonly record struct Volume(Area Area, float Bottom, float Top, Facade Facade, Color Tint);
