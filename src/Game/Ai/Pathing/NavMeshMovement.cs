/*
 * Steers one unit along a navigation mesh path that is kept between frames and searched again only
 * when it no longer fits. MoveAndLook snaps the wanted point to the mesh, GetNextAgentPosition
 * stores it as the destination, refreshes the path and picks a steering point, and GetDirection
 * turns that point into a direction that avoidance may bend. The same path object is refilled by
 * each search, so its corners change under anyone who holds them. Callers may also chain
 * GetNextAgentPosition and GetDirection themselves.
 */
using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Navigation;
using Skyline.Units;
using Skyline.Utilities.Geometry;

namespace Skyline.Ai.Pathing;

/// <inheritdoc cref="IEnemyMovement"/>
public sealed class NavMeshMovement(IUnit unit) : IEnemyMovement
{
    private const NavAreas DefaultMask = NavAreas.All & ~NavAreas.SpawnZone;
    private const NavAreas SpawnMask = NavAreas.All;

    /// <summary>The unit steers to this corner, counted from 1.</summary>
    private const int StepInNavmeshPath = 2;

    /// <summary>Seconds of moving after which the path is recomputed.</summary>
    private const float MaxTimeToReachPoint = 3f;

    /// <summary>Squared distance at which the steering corner counts as reached.</summary>
    private const float MinDistanceToRecalculatePath = 0.1f;

    /// <summary>How far the destination may move, or the unit stray from its path, before the path is recomputed.</summary>
    private const float MaxDrift = 0.5f;

    /// <summary>Seconds between searches for an unreachable point, which are the most expensive ones.</summary>
    private const float PartialPathInterval = 0.5f;

    private readonly NavPath _path = new();
    private readonly AvoidanceAgent? _avoidance = unit.Body.Transform?.Get<AvoidanceAgent>();
    private Func<bool>? _isSpawn;
    private Vector3 _destination;
    /// <summary>
    /// The destination that the current path was searched for; it may lag behind the wanted one
    /// until the drift between them exceeds the limit.
    /// </summary>
    private Vector3 _pathDestination;
    private Vector3? _nextPosition;
    private double _pathTime;
    private float _timeToReachPoint;

    public IReadOnlyList<Vector3> Path => _path.Corners;

    public bool IsPathComplete => _path.Status == NavPathStatus.Complete;

    private static NavigationSystem Navigation => Runtime.Current.Navigation;

    /// <summary>
    /// The test runs on each read, so a search follows the spawn state of that moment; without a
    /// test, spawn zones stay closed.
    /// </summary>
    private NavAreas AgentAreaMask => _isSpawn?.Invoke() == true ? SpawnMask : DefaultMask;

    private Vector3 Position => unit.Body.Position;

    private bool HasDestinationMoved => Vector3.Distance(_destination, _pathDestination) > MaxDrift;

    /// <summary>
    /// Checking the first segment is enough, because the path is searched anew once its second
    /// corner is reached. The count test guards the two index reads.
    /// </summary>
    private bool HasStrayed =>
        Path.Count >= StepInNavmeshPath
        && Vector3.Distance(Position, VectorUtility.GetClosestPointOnLine(Position, Path[0], Path[1])) > MaxDrift;

    public void SetIsSpawnState(Func<bool> isSpawn) => _isSpawn = isSpawn;

    public Vector3 ValidatePoint(Vector3 point)
    {
        Navigation.TryFindNearest(point, 2f * NavMesh.AgentHeight, AgentAreaMask, out var nearest);
        return nearest;
    }

    public void StopMovement() => unit.Movement.StopMove();

    public bool Move(Vector3 position, bool isRun) => MoveAndLook(position, position, isRun);

    public bool MoveAndLook(Vector3 position, Vector3 lookTarget, bool isRun)
    {
        if (!unit.IsExist)
        {
            // A unit that is gone counts as arrived, so a caller waiting for true doesn't wait
            // forever.
            return true;
        }

        _timeToReachPoint += Runtime.Current.Clock.FrameTime;
        var direction = GetDirection(GetNextAgentPosition(ValidatePoint(position)));
        unit.Movement.MoveAndLook(direction.ToHorizontalVector2(), (lookTarget - Position).ToHorizontalVector2(), isRun);
        return unit.Body.Radius >= Vector3.DistanceSquared(Position, position);
    }

    public Vector3 GetDirection(Vector3 destinationPoint)
    {
        // Callers pass the steering point that they were just given; it must not replace the destination.
        var next = destinationPoint == _nextPosition ? destinationPoint : GetNextAgentPosition(destinationPoint);
        // The remembered point is good for one call; a later call with the same point refreshes
        // the path again.
        _nextPosition = null;
        var direction = (next - Position).Flat().Normalized();
        // Avoidance gets the distance left to the final destination, not to the next corner.
        // Without an agent the plain direction is used.
        return _avoidance?.Steer(direction, (_destination - Position).Flat().Length()) ?? direction;
    }

    public Vector3 GetNextAgentPosition(Vector3 targetPosition)
    {
        _destination = targetPosition;
        RefreshPath();
        var next = _path.Status switch
        {
            NavPathStatus.Complete => PathComplete(targetPosition),
            NavPathStatus.Partial => targetPosition,
            _ => Position,
        };
        // Only MoveAndLook advances this timer. The search comes after the steering point is
        // chosen, so its result takes effect on the next call.
        if (_timeToReachPoint > MaxTimeToReachPoint)
        {
            FindPathFrom(ValidatePoint(Position));
        }

        _nextPosition = next;
        return next;
    }

    private void RefreshPath()
    {
        if (_path.Status == NavPathStatus.Invalid)
        {
            FindNewPath();
        }
        else if (_path.Status == NavPathStatus.Partial
            ? Runtime.Current.Clock.GameTime >= _pathTime + PartialPathInterval || HasDestinationJumped()
            : HasDestinationMoved || HasStrayed || _path.Version != Navigation.Version)
        {
            FindPathFrom(Position);
        }

        bool HasDestinationJumped() => Vector3.Distance(_destination, _pathDestination) > NavigationSystem.SnapDistance;
    }

    private Vector3 PathComplete(Vector3 targetPosition)
    {
        var next = Path.Count >= StepInNavmeshPath ? Path[StepInNavmeshPath - 1] : targetPosition;
        if (Vector3.DistanceSquared(Position, next) <= MinDistanceToRecalculatePath)
        {
            // Read the following corner before searching, since the search replaces the corners.
            // With corners A, B and C and the unit 0.3 from B, 0.09 is within 0.1, so it heads for
            // C at once.
            next = Path.Count > StepInNavmeshPath ? Path[StepInNavmeshPath] : next;
            FindPathFrom(Position);
        }

        return next;
    }

    private void FindNewPath() => FindPathFrom(ValidatePoint(Position + Maths.Forward));

    /// <summary>
    /// Every search goes through here, so the timer, destination and time that later checks compare
    /// against always match the path.
    /// </summary>
    private void FindPathFrom(Vector3 start)
    {
        _timeToReachPoint = 0f;
        _pathDestination = _destination;
        _pathTime = Runtime.Current.Clock.GameTime;
        Navigation.FindPath(start, _destination, AgentAreaMask, _path);
    }
}
