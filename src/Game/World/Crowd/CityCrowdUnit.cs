using System.Numerics;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Navigation;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Units;
using Skyline.Units.Player;
using Skyline.World.Crowd.States;

namespace Skyline.World.Crowd;

/// <summary>A pooled pedestrian, who walks from waypoint to waypoint and reacts to the player and to fights.</summary>
public sealed class CityCrowdUnit(Animator animator, NavMeshAgent navMeshAgent, CapsuleCollider collider) : Component
{
    private static readonly Vector3 HidingPlace = new(10010f, 0f, 0f);

    private CityCrowdUnitStateMachine _stateMachine = null!;

    /// <summary>Raised with the waypoint at which the pedestrian starts a new life.</summary>
    public event Action<CityCrowdWaypoint>? Placed;

    public CityCrowdUnitState State { get; } = new(animator, navMeshAgent);

    public CityCrowdUnitConfiguration Configuration { get; private set; } = null!;

    public string DebugState => _stateMachine.ToString();

    public void Construct(CityCrowdUnitConfiguration configuration)
    {
        Configuration = configuration;
        _stateMachine = new CityCrowdUnitStateMachine(State, configuration);
    }

    /// <summary>The pedestrian takes its place, a fraction of the way between two waypoints, on its next update.</summary>
    public void Initialize(
        CityCrowdWaypoint first, CityCrowdWaypoint? second, float dist, bool backwardDirection, IPlayerProvider playerProvider)
    {
        State.PreviousWaypoint = first;
        State.NextWaypoint = second;
        State.InitialDistanceToNextPoint = dist;
        State.IsMovingInBackwardDirection = backwardDirection;
        State.PlayerProvider = playerProvider;
        navMeshAgent.AngularSpeed = Configuration.AngularSpeed;
        collider.Radius = Configuration.CollisionRadius;
        _stateMachine.Restart(isInitialized: true);
        Placed?.Invoke(first);
    }

    public void Reset()
    {
        _stateMachine.Restart(isInitialized: false);

        // A bump while waiting at a waypoint is only noted, and would knock the next life over.
        State.IsCollidedWithPlayer = false;
    }

    public void Show() => animator.IsEnabled = navMeshAgent.IsEnabled = collider.IsEnabled = true;

    public void Hide()
    {
        animator.IsEnabled = navMeshAgent.IsEnabled = collider.IsEnabled = false;
        Object.Position = HidingPlace;
    }

    public void OnUpdate()
    {
        if (State.PlayerProvider.IsPlayerExist)
        {
            State.SqrDistanceToPlayer = (State.Player.Body.Position - Object.Position).Flat().LengthSquared();
            _stateMachine.OnUpdate();
        }
    }

    protected override void OnTriggerEntered(Collider other) => State.IsCollidedWithPlayer |= other.Object.Layer == UnitUtils.PlayerLayer;
}
