using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;

namespace Skyline.World.Cars;

/// <summary>One model of car: its template, and how it drives. Distances are in metres, speeds in metres a second.</summary>
public sealed record CarConfiguration
{
    public required ITemplate<CarController> Prefab { get; init; }

    public CarType Type { get; init; }

    /// <summary>Whether its web handle is a chase's target, whose size depends on the hero.</summary>
    public bool IsMissionHandleType { get; init; }

    /// <summary>The body's height above the lane.</summary>
    public float Clearance { get; init; }

    public int Health { get; init; }

    public string ExplosionEffect { get; init; } = "bazookaHitEffect";

    /// <summary>Seconds for which a decision to stop holds.</summary>
    public float MinimalStopDuration { get; init; }

    /// <summary>It brakes for an obstacle this near, so this must exceed its braking distance.</summary>
    public float MinimalDistanceToStop { get; init; }

    public float MaxSpeed { get; init; }

    public float TurnMaxSpeed { get; init; }

    public float MoveAxeleration { get; init; }

    public float StopAxeleration { get; init; }

    public float WheelRadius { get; init; }

    /// <summary>Steering moves a second.</summary>
    public float TurnSpeed { get; init; }

    public float MaxDegreesWheelRotation { get; init; }

    /// <summary>From the raw stop force to the one that is applied.</summary>
    public Curve? StopForceProgression { get; init; }

    /// <summary>Degrees a second, from standstill to full speed.</summary>
    public Vector2 RotationSpeed { get; init; }

    public Curve RotationSpeedCurve { get; init; } = Curve.Linear((0f, 0f), (1f, 1f));

    /// <summary>Added degrees a second, from right after entering a driving state to later.</summary>
    public Vector2 ExtraRotationSpeed { get; init; }

    public Curve ExtraRotationSpeedCurve { get; init; } = Curve.Linear((0f, 0f), (1f, 1f));

    public float ExtraRotationDuration { get; init; } = 1f;

    /// <summary>The forward probe's length, from standstill to full speed.</summary>
    public Vector2 RaycastDistance { get; init; }

    public LayerMask CarLayers { get; init; }

    /// <summary>Those obstacles that may be as near as its bumper.</summary>
    public LayerMask PeopleLayers { get; init; }

    /// <summary>Everything that it stops for.</summary>
    public LayerMask ObstaclesLayers { get; init; }

    public float MinimalAngleForTurnSignal { get; init; }

    /// <summary>A car that is going to turn slows down when its steering target is this near.</summary>
    public float DistanceToBreakSpeedOnTurn { get; init; }

    /// <summary>How far before a lane's end it waits for a crossing to clear; a driver without one never gives way.</summary>
    public float? StopLineDistance { get; init; }

    /// <summary>Seconds for which a turning car lets another block it before it pushes on.</summary>
    public float ForceLeaveObstacleDelay { get; init; }

    public float DurationObstacleLeave { get; init; }

    /// <summary>The length of the rays that are cast in a crossing.</summary>
    public float ObstacleRayLength { get; init; }

    public float RayToObstacleAngle { get; init; }

    public float RaySphereRadius { get; init; }

    public float EnemyDetectorRadius { get; init; }

    public int EnemyDetectorLayer { get; init; }

    public float ChangeLaneMinimalDelay { get; init; }

    public float ChangeLaneMinimalDistanceToCrossroad { get; init; }

    /// <summary>How far ahead a lane change ends; 0 takes most of the least distance to the crossing.</summary>
    public float ChangeLaneFinalPointDistance { get; init; }

    /// <summary>Rays in each side fan.</summary>
    public int LaneDetectorsAmount { get; init; }

    public float LaneDetectorsLength { get; init; }

    /// <summary>A pursuer doesn't speed up nearer than the first, and gains extra speed beyond the second.</summary>
    public Vector2 PursuedDistance { get; init; }

    public float PursuedExtraSpeed { get; init; }

    public float PursuedDistanceForExtraSpeed { get; init; } = 1f;

    public Curve PursuedSpeedProgression { get; init; } = Curve.Linear((0f, 0f), (1f, 1f));

    public float GetRotationSpeed(float velocity) => Blend(RotationSpeed, RotationSpeedCurve.Evaluate(velocity / MaxSpeed));

    public float GetExtraRotationSpeed(float duration) =>
        Blend(ExtraRotationSpeed, ExtraRotationSpeedCurve.Evaluate(duration / ExtraRotationDuration));

    public float GetRaycastDistance(float speed) => Blend(RaycastDistance, speed / MaxSpeed);

    public float GetExtraPursuedSpeed(float accelerationDistance) =>
        PursuedSpeedProgression.Evaluate(accelerationDistance / PursuedDistanceForExtraSpeed) * PursuedExtraSpeed;

    private static float Blend(Vector2 range, float share) => float.Lerp(range.X, range.Y, Math.Clamp(share, 0f, 1f));
}
