namespace Skyline.World.Roads;

/// <summary>The roads that can be entered at the end of a road.</summary>
public sealed record RoadConnector(Road Input, IReadOnlyList<Road> Outputs);
