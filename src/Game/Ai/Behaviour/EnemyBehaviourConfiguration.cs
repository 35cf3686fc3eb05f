using System.Numerics;
using Skyline.Engine.Animation;
using Skyline.Engine.Physics;

namespace Skyline.Ai.Behaviour;

/// <summary>How an enemy perceives targets, searches for a lost one and wanders.</summary>
public sealed class EnemyBehaviourConfiguration
{
    /// <summary>Horizontal range of sight, in metres.</summary>
    public float DetectionDistance { get; init; } = 40f;

    /// <summary>Layers that never block the line of sight.</summary>
    public LayerMask IgnoreLayersToDetectPlayerBones { get; init; }

    /// <summary>Radius within which allies learn of this enemy's targets.</summary>
    public float NotifyAlliesDistance { get; init; } = 10f;

    /// <summary>Hearing radius outside of combat.</summary>
    public float MinDetectRadius { get; init; } = 3f;

    /// <summary>Hearing radius in combat and while wandering.</summary>
    public float MaxDetectRadius { get; init; } = 15f;

    /// <summary>Full angle of sight, in degrees.</summary>
    public float FieldOfView { get; init; } = 80f;

    /// <summary>Time limit of the search for a lost target, in seconds.</summary>
    public float EnemyLooseTime { get; init; } = 5f;

    /// <summary>Seconds of wandering after the search, before the enemy returns to its spawn point.</summary>
    public float EnemyStandTime { get; init; } = 3f;

    /// <summary>Range of the search point's distance from the target's last position.</summary>
    public Vector2 LastTargetPositionRandomOffsetRange { get; init; } = new(1f, 4f);

    /// <summary>Bones of a target that must all be visible.</summary>
    public IReadOnlyList<HumanBone> DetectionBones { get; init; } = [HumanBone.Chest, HumanBone.Head];

    /// <summary>Longest time between wander points, in seconds; 0 picks a new point every frame.</summary>
    public float WanderMaxPauseDuration { get; init; } = 1f;

    /// <summary>Shortest time between wander points, in seconds.</summary>
    public float WanderMinPauseDuration { get; init; } = 0.5f;

    /// <summary>How strongly the wander direction varies.</summary>
    public float WanderRate { get; init; } = 5f;

    /// <summary>Shortest wander step, in metres.</summary>
    public float WanderMinDistance { get; init; } = 2f;

    /// <summary>Longest wander step, in metres.</summary>
    public float WanderMaxDistance { get; init; } = 3f;

    /// <summary>Attempts to find a wander point on the navigation mesh.</summary>
    public int WanderTargetRetries { get; init; } = 2;

    /// <summary>Seconds between perception scans while the enemy has a target.</summary>
    public float DetectPlayerDelay { get; init; } = 1f;
}
