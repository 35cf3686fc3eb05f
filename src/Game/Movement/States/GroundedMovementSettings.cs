namespace Skyline.Movement.States;

/// <summary>Walking and running.</summary>
public sealed class GroundedMovementSettings
{
    /// <summary>The share of the speed that is kept on leaving the ground.</summary>
    public float ExitStateScaleVelocity { get; init; }

    public float WallRunningMaxAngle { get; init; } = 60f;

    public float WallRunningStartDelay { get; init; } = 1f;

    /// <summary>Seconds of running before the accelerated run begins; below 0 it never does.</summary>
    public float TimeUntilAccelerate { get; init; }
}
