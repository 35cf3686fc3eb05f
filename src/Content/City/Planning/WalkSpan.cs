namespace Skyline.Content.City.Planning;

/// <summary>A part of the way between two neighbouring points, from one share of its length (0 to 1) to another.</summary>
public readonly record struct WalkSpan(Walkway Start, Walkway End, float From, float To);
