namespace Skyline.Content.City.Planning;

/// <summary>A part of a lane, between two fractions of its length.</summary>
public readonly record struct LaneSpan(Carriageway Road, int Lane, float From, float To);
