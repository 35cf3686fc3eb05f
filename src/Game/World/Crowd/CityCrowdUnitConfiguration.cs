using System.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.World.Crowd;

/// <summary>One kind of pedestrian. Distances are in metres, durations in seconds.</summary>
public sealed record CityCrowdUnitConfiguration
{
    public required ITemplate<CityCrowdUnit> UnitPrefab { get; init; }

    public float WalkSpeed { get; init; } = 1f;

    /// <summary>The speed of fleeing, and of running to watch a fight.</summary>
    public float RunSpeed { get; init; } = 3f;

    /// <summary>Degrees per second.</summary>
    public float AngularSpeed { get; init; } = 240f;

    /// <summary>The radius of the capsule that the player bumps into.</summary>
    public float CollisionRadius { get; init; } = 0.5f;

    /// <summary>A living enemy this close makes the pedestrian flee.</summary>
    public float PanicRadius { get; init; } = 7f;

    /// <summary>How far from the enemy the flight ends.</summary>
    public float LeavePanicRadius { get; init; } = 15f;

    /// <summary>The player is greeted within this distance.</summary>
    public float ViewDistance { get; init; } = 5f;

    /// <summary>The player is greeted within this many degrees of straight ahead.</summary>
    public float ViewAngle { get; init; } = 60f;

    /// <summary>How long a hero who stays in view is greeted.</summary>
    public float GreetingDuration { get; init; } = 5f;

    /// <summary>A fight is noticed when the player and an aggressive enemy are both this close.</summary>
    public float NoticeRadius { get; init; } = 25f;

    /// <summary>A watcher moves off when the fight's centre comes within X, to a spot Y from the player.</summary>
    public Vector2 WatchRadius { get; init; } = new(10f, 20f);

    /// <summary>How long a watcher cheers after the fight.</summary>
    public float WinFightAnimationDuration { get; init; } = 5f;

    /// <summary>Passed to the animator.</summary>
    public bool IsFemale { get; init; }

    /// <summary>The stagger after the player has run into the pedestrian.</summary>
    public float PlayerGroundCollisionStateDuration { get; init; } = 1f;

    /// <summary>The fall after the player has come down on the pedestrian.</summary>
    public float PlayerAirCollisionStateDuration { get; init; } = 4f;

    /// <summary>An airborne player hits the pedestrian within this radius and height.</summary>
    public float PlayerCollisionHeight { get; init; } = 2f;

    /// <summary>A waypoint counts as reached with this much path left.</summary>
    public float DistanceToCompletePath { get; init; } = 1f;
}
