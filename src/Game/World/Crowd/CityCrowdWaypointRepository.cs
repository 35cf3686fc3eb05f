using Skyline.Utilities.Graphs;
using Skyline.Utilities.Randomness;

namespace Skyline.World.Crowd;

/// <summary>The waypoints of the loaded scene, as a directed graph.</summary>
public sealed class CityCrowdWaypointRepository
{
    private readonly List<CityCrowdWaypoint> _waypoints = [];
    private readonly DCGraph<CityCrowdWaypoint> _graph = new();

    public IReadOnlyList<CityCrowdWaypoint> Waypoints => _waypoints;

    public void Add(CityCrowdWaypoint waypoint)
    {
        _graph.AddNode(waypoint, waypoint.NextPoint);
        _waypoints.Add(waypoint);
    }

    public void Remove(CityCrowdWaypoint waypoint)
    {
        _graph.RemoveNode(waypoint);
        _waypoints.Remove(waypoint);
    }

    public IReadOnlyList<CityCrowdWaypoint> GetNext(CityCrowdWaypoint waypoint, bool backwardDirection) =>
        [.. backwardDirection ? _graph.GetIncomingNodes(waypoint) : _graph.GetOutgoingNodes(waypoint)];

    public CityCrowdWaypoint GetRandom() => RandomUtility.GetRandom(_waypoints);
}
