namespace Skyline.World.Roads;

/// <summary>The lanes and connections that one type of car may use, in the order of the road system.</summary>
public sealed record RoadSystemMask(IReadOnlyList<RoadMask> RoadsMask, IReadOnlyList<RoadConnectorMask> ConnectorMask)
{
    /// <summary>A copy without the lanes that are open in the other mask. Connections stay: closed lanes alone keep cars out.</summary>
    public RoadSystemMask Subtract(RoadSystemMask mask) =>
        this with { RoadsMask = [.. RoadsMask.Select((road, i) => road.Subtract(mask.RoadsMask[i]))] };
}
