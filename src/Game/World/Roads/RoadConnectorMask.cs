namespace Skyline.World.Roads;

/// <summary>The lane connections of one connector, in the order of its outputs.</summary>
public sealed record RoadConnectorMask(IReadOnlyList<RoadLanesConnectionMask> RoadLanesConnectionMasks);
