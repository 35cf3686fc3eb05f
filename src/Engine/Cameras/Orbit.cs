namespace Skyline.Engine.Cameras;

/// <summary>A circle around what a camera follows: its height above and its radius, in metres.</summary>
public record struct Orbit(float Height, float Radius);
