namespace Skyline.Content.City.Planning;

/// <summary>A part of the link between two waypoints, between two fractions of its length.</summary>
public readonly record struct WalkSpan(Walkway Start, Walkway End, float From, float To);
