/*
 * Holds the duration, gait and turning values that the concrete tactic configurations inherit,
 * fixed at initialization except for the duration, which is drawn on each read.
 */
using System.Numerics;
using Skyline.Utilities.Randomness;

namespace Skyline.Ai.Tactics.Configs;

/// <inheritdoc cref="IMovementTacticConfig"/>
public abstract class AbstractBaseTacticConfig : IMovementTacticConfig
{
    /// <summary>Range of the duration of one run, in seconds.</summary>
    public Vector2 ExecuteDuration { get; init; }

    public float RandomDuration => RandomUtility.GetRandom(ExecuteDuration);

    public bool LookAtTarget { get; init; }

    public MoveSpeed MoveSpeed { get; init; }

    /// <summary>Nothing reads it.</summary>
    public BotNearWallBehaviour WallBehaviour { get; init; }

    public float AngleToStartRotation { get; init; } = 45f;

    /// <summary>
    /// Kept below the start angle, so a finished turn doesn't trigger the next one at once.
    /// </summary>
    public float AngleToStopRotation { get; init; } = 10f;

    public float RotateSpeed { get; init; } = 0.01f;

    public Vector2 DelayBeforeRotate { get; init; }

    /// <summary>
    /// With 90, a target 45 degrees to the left gives an animation direction of -0.5.
    /// </summary>
    public float AngleOfRotateAnimation { get; init; } = 90f;
}
