using Skyline.Engine.Animation;
using Skyline.Engine.Navigation;
using Skyline.Engine.Scenes;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Player;

namespace Skyline.World.Crowd;

/// <summary>The blackboard that a pedestrian shares with its states.</summary>
public sealed class CityCrowdUnitState(Animator animator, NavMeshAgent navigationAgent)
{
    public Animator Animator { get; } = animator;

    public NavMeshAgent NavigationAgent { get; } = navigationAgent;

    public SceneObject Transform => NavigationAgent.Object;

    public CityCrowdWaypoint PreviousWaypoint { get; set; } = null!;

    /// <summary>Null only until the pedestrian is placed.</summary>
    public CityCrowdWaypoint? NextWaypoint { get; set; }

    /// <summary>The fraction of the way between the two waypoints at which the pedestrian is placed.</summary>
    public float InitialDistanceToNextPoint { get; set; }

    public bool IsPointReached { get; set; }

    public bool IsNextPointSelected { get; set; }

    /// <summary>Follows the waypoints' links in reverse.</summary>
    public bool IsMovingInBackwardDirection { get; set; }

    public bool HasEnemyNearby { get; set; }

    public bool IsWatching { get; set; }

    public bool IsCollidedWithPlayer { get; set; }

    /// <summary>One greeting is enough until the player has gone.</summary>
    public bool HasGreeted { get; set; }

    /// <summary>The enemy to flee from.</summary>
    public SceneObject? ClosestEnemy { get; set; }

    public IPlayerProvider PlayerProvider { get; set; } = null!;

    /// <summary>Measured on the ground plane.</summary>
    public float SqrDistanceToPlayer { get; set; }

    /// <summary>Exists whenever the pedestrian is updated.</summary>
    public IUnit Player => PlayerProvider.Player!;

    public bool IsPlayerInAir => Player.State.Attributes.HasAny(UnitAttributesUtility.AirAttributes);

    public void TurnBack()
    {
        (PreviousWaypoint, NextWaypoint) = (NextWaypoint!, PreviousWaypoint);
        IsMovingInBackwardDirection = !IsMovingInBackwardDirection;
    }
}
