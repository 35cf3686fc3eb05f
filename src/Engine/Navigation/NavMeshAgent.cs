using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Navigation;

/// <summary>Walks along paths on the navigation mesh, around obstacles and other agents. Paths are computed within the call.</summary>
public sealed class NavMeshAgent : AvoidanceAgent
{
    /// <summary>A corner counts as passed from this near.</summary>
    private const float CornerRadius = 0.2f;

    /// <summary>Seconds between path updates, since avoidance may push the next corner out of sight.</summary>
    private const float RepathInterval = 2f;

    /// <summary>
    /// After this many seconds without progress an agent follows its path exactly for a moment: two in a narrow gap can't both yield,
    /// and a cut corner can leave one facing a wall.
    /// </summary>
    private const float Patience = 0.8f;

    private const float SqueezeDuration = 1f;

    /// <summary>In metres per second squared. The free way between others changes in each frame, and a runner would tremble.</summary>
    private const float DetourAcceleration = 60f;

    private readonly NavPath _path = new();
    private Vector3 _destination;
    private double _repathTime;
    private int _corner;
    private Vector3 _lastChecked;
    private float _intendedDistance;
    private double _squeezeEnd;

    /// <summary>What keeping clear of others adds to the velocity along the path.</summary>
    private Vector3 _detour;

    /// <summary>Metres per second.</summary>
    public float Speed { get; set; } = 3.5f;

    /// <summary>Degrees per second.</summary>
    public float AngularSpeed { get; set; } = 360f;

    /// <summary>The remaining distance at which the agent stops.</summary>
    public float StoppingDistance { get; set; }

    public NavAreas Areas { get; set; } = NavAreas.All;

    /// <summary>Pauses the agent; it keeps its path.</summary>
    public bool IsStopped { get; set; }

    /// <summary>If false, only <see cref="NextPosition"/> moves and the owner positions the object.</summary>
    public bool UpdatesPosition { get; set; } = true;

    public bool UpdatesRotation { get; set; } = true;

    /// <summary>The agent's simulated position.</summary>
    public Vector3 NextPosition { get; set; }

    public Vector3 Velocity { get; private set; }

    public NavPathStatus PathStatus => _path.Status;

    public bool IsOnNavMesh => Runtime.Navigation.TryFindNearest(NextPosition, NavMesh.StepHeight, Areas, out _);

    /// <summary>The distance left along the path; 0 without one.</summary>
    public float RemainingDistance
    {
        get
        {
            var (distance, from) = (0f, NextPosition);
            for (var i = _corner; i < _path.Points.Count; from = _path.Points[i++])
            {
                distance += Vector3.Distance(from, _path.Points[i]);
            }

            return distance;
        }
    }

    /// <summary>The horizontal direction of the path, also while the agent is paused or still turns to it; zero without a path.</summary>
    public Vector3 Heading
    {
        get
        {
            for (var i = _corner; i < _path.Points.Count; i++)
            {
                var toCorner = (_path.Points[i] - NextPosition).Flat();
                if (toCorner.Length() > CornerRadius || i + 1 == _path.Points.Count)
                {
                    return toCorner.Normalized();
                }
            }

            return Vector3.Zero;
        }
    }

    protected override bool IsSqueezing => Runtime.Clock.GameTime < _squeezeEnd;

    /// <summary>Teleports to the nearest mesh point and drops the path; false, and to the given point, if no mesh is near.</summary>
    public bool Warp(Vector3 position)
    {
        var isOnMesh = Runtime.Navigation.TryFindNearest(position, NavigationSystem.SnapDistance, Areas, out var nearest);
        Object.Position = NextPosition = nearest;
        ResetPath();
        return isOnMesh;
    }

    /// <summary>Starts walking; false if there is not even a partial path.</summary>
    public bool SetDestination(Vector3 destination)
    {
        _destination = destination;
        _repathTime = Runtime.Clock.GameTime + RepathInterval;
        _corner = 1;
        return Runtime.Navigation.FindPath(NextPosition, destination, Areas, _path) != NavPathStatus.Invalid;
    }

    public void ResetPath() => _path.Clear();

    protected override void OnEnabled()
    {
        base.OnEnabled();
        NextPosition = Object.Position;
        _detour = Vector3.Zero;
        ResetPath();
    }

    protected override void OnFrame()
    {
        var seconds = Runtime.Clock.FrameTime;
        if (seconds <= 0f)
        {
            return;
        }

        var avoids = !IsSqueezing;
        var ahead = IsStopped ? Vector3.Zero : FollowPath(Speed * seconds, avoids ? CornerRadius : NavRect.Epsilon);
        var step = avoids && !ahead.IsZero() ? Steer(ahead.Normalized(), RemainingDistance) * ahead.Length() : ahead;
        var apart = avoids ? Maths.MoveTowards(Vector3.Zero, GetSeparation(), Speed * seconds) : Vector3.Zero;
        _detour = Maths.MoveTowards(_detour, (step - ahead + apart) / seconds, DetourAcceleration * seconds);
        var offset = ahead + _detour * seconds;
        var start = NextPosition;
        if (offset != Vector3.Zero && Runtime.Navigation.TryFindNearest(start + offset, NavMesh.AgentHeight, Areas, out var next))
        {
            NextPosition = next;
        }

        CheckProgress(ahead.Length());
        Velocity = (NextPosition - start) / seconds;
        if (UpdatesPosition && NextPosition != start)
        {
            Object.Position = NextPosition;
        }

        if (UpdatesRotation && !step.IsZero())
        {
            Object.Rotation = Maths.RotateTowards(Object.Rotation, Maths.LookRotation(step), AngularSpeed * seconds);
        }
    }

    /// <summary>Compares positions over a while, because a blocked agent may jitter at full speed.</summary>
    private void CheckProgress(float intendedStep)
    {
        _intendedDistance += intendedStep;
        if (_intendedDistance <= Speed * Patience)
        {
            return;
        }

        if (Vector3.Distance(_lastChecked, NextPosition) < _intendedDistance * 0.2f)
        {
            _squeezeEnd = Runtime.Clock.GameTime + SqueezeDuration;
            SetDestination(_destination);
        }

        _lastChecked = NextPosition;
        _intendedDistance = 0f;
    }

    private Vector3 FollowPath(float maxDistance, float cornerRadius)
    {
        if (_corner < _path.Points.Count && (_path.Version != Runtime.Navigation.Version || Runtime.Clock.GameTime >= _repathTime))
        {
            SetDestination(_destination);
        }

        while (_corner < _path.Points.Count)
        {
            var toCorner = (_path.Points[_corner] - NextPosition).Flat();
            var distance = toCorner.Length();
            if (distance > (_corner + 1 < _path.Points.Count ? cornerRadius : NavRect.Epsilon))
            {
                return toCorner / distance * Math.Clamp(RemainingDistance - StoppingDistance, 0f, MathF.Min(maxDistance, distance));
            }

            _corner++;
        }

        return Vector3.Zero;
    }
}
