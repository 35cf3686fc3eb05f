using System.Numerics;

namespace Skyline.World.Roads;

/// <summary>Parallel lanes in one direction, from left to right. The index after the last lane stands for the roadside.</summary>
public sealed class Road(string name, IReadOnlyList<RoadLane> lanes, RoadLane roadside)
{
    public IReadOnlyList<RoadLane> Lanes { get; } = lanes;

    public RoadLane Roadside { get; } = roadside;

    public int RoadsideIndex => Lanes.Count;

    public Vector3 Position => Lanes[0].GetPoint(0.5f);

    public RoadLane GetLane(int lane) => lane < Lanes.Count ? Lanes[lane] : Roadside;

    public Vector3 GetInputPosition(int lane) => GetLane(lane).Input;

    public Vector3 GetOutputPosition(int lane) => GetLane(lane).Output;

    public Vector3 GetDirection(int lane) => Lanes[Math.Clamp(lane, 0, Lanes.Count - 1)].Direction;

    public override string ToString() => name;
}
