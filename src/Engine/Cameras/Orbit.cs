namespace Skyline.Engine.Cameras;

/// <summary>A ring around the follow target: height and radius in metres.</summary>
public record struct Orbit(float Height, float Radius);
