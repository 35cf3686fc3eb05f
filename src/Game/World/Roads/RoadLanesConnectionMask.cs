namespace Skyline.World.Roads;

/// <summary>Which lanes of a road lead to which lanes of one next road: a row of flags for each input lane.</summary>
public sealed record RoadLanesConnectionMask(IReadOnlyList<bool> LaneConnectionMasks)
{
    public bool IsConnected(int lane, Road nextRoad, int nextLane) => LaneConnectionMasks[lane * nextRoad.Lanes.Count + nextLane];
}
