using Skyline.Movement.States;

namespace Skyline.Content.Heroes.Shared.Movement;

/// <summary>Movement values that all units share.</summary>
public static class MovementTuning
{
    /// <summary>In m/s²: stronger than real gravity, so that jumps are quick and falls have weight.</summary>
    public const float Gravity = 26f;

    public const float MaxFallSpeed = 48f;

    public static GroundedMovementSettings Ground(float secondsUntilAcceleration = -1f) => new()
    {
        ExitStateScaleVelocity = 1f,
        WallRunningStartDelay = 0.35f,
        TimeUntilAccelerate = secondsUntilAcceleration,
    };
}
