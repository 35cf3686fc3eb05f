namespace Skyline.Engine.Cameras;

/// <summary>How a camera steps aside from a wall beside its target, which would otherwise fill half of the picture.</summary>
/// <param name="Distance">Metres to keep from the wall, as far as the other side has room; 0 ignores walls.</param>
/// <param name="Retreat">Part of its distance by which the camera moves back for each metre aside, which keeps the target near the centre.</param>
/// <param name="Turn">The aim point moves farther aside than the camera by this part, which turns the view from the wall.</param>
public readonly record struct WallClearance(float Distance, float Retreat = 0.15f, float Turn = 0f);
