namespace Skyline.Content.City.Planning;

/// <summary>A part of a road's lane, from one share of its length (0 to 1) to another.</summary>
public readonly record struct LaneSpan(Road Road, int Lane, float From, float To);
