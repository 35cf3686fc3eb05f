using Skyline.Engine.Core.Numerics;

namespace Skyline.Content.City.Planning;

/// <summary>
/// One box of a building, visible between two heights. Its collider extends to the ground so that nobody snags on a seam.
/// </summary>
public readonly record struct Volume(Area Area, float Bottom, float Top, Facade Facade, Color Tint);
