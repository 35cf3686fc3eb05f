using System.Numerics;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Utilities.Graphs;
using Skyline.Utilities.Randomness;

namespace Skyline.World.Crowd;

/// <summary>A point on a pavement that pedestrians walk between.</summary>
public sealed class CityCrowdWaypoint : Component, DirectedGraph<CityCrowdWaypoint>.INode
{
    private const float SameSqrDistance = 9.99999944e-11f;

    private CityCrowdWaypointRepository? _waypointRepository;

    /// <summary>The range of seconds that a pedestrian pauses here.</summary>
    public Vector2 UnitWaitDuration { get; init; } = new(0f, 1f);

    /// <summary>The outgoing links.</summary>
    public List<CityCrowdWaypoint> NextPoint { get; } = [];

    public Vector3 Position => Object.Position;

    public int NodeHash => HashCode.Combine((int)MathF.Round(Position.X), (int)MathF.Round(Position.Z));

    /// <summary>A scene that is only looked at has no services.</summary>
    [Inject]
    public void Construct(CityCrowdWaypointRepository? waypointRepository = null)
    {
        _waypointRepository = waypointRepository;
        waypointRepository?.Add(this);
    }

    /// <summary>A random neighbour along or against the links; null at a dead end.</summary>
    public CityCrowdWaypoint? GetNext(bool backwardDirection) =>
        _waypointRepository?.GetNext(this, backwardDirection) is { Count: > 0 } neighbours ? RandomUtility.GetRandom(neighbours) : null;

    public bool Equals(CityCrowdWaypoint x) => Vector3.DistanceSquared(Position, x.Position) < SameSqrDistance;

    protected override void OnDisabled()
    {
        _waypointRepository?.Remove(this);
        _waypointRepository = null;
    }
}
