using Skyline.Movement;

namespace Skyline.Content.Heroes.Shared.Movement;

/// <summary>Speeds and turn rates of the heroes.</summary>
public static class MovementTuning
{
    /// <summary>In m/s²: stronger than real gravity, so that jumps are quick and falls have weight.</summary>
    public const float Gravity = 26f;

    public const float MaxFallSpeed = 48f;

    // Heroes land and leave skills at their full run: the walk is the most speed that they may bring along.
    public static MovementStats Velkar { get; } = new()
    {
        EnableWallRunning = true,
        WalkSpeed = 7.5f,
        RunSpeed = 6f,
        RotateAcceleration = 720f,
        MovementSpeedAcceleration = 40f,
        MovementSpeedFading = 34f,
    };

    public static MovementStats Quillon { get; } = new()
    {
        EnableWallRunning = true,
        WalkSpeed = 17.5f,
        RunSpeed = 8f,
        RotateAcceleration = 640f,
        MovementSpeedAcceleration = 40f,
        MovementSpeedFading = 30f,
    };

    public static MovementStats Gromdar { get; } = new()
    {
        WalkSpeed = 6f,
        RunSpeed = 5f,
        RotateAcceleration = 360f,
        MovementSpeedAcceleration = 20f,
        MovementSpeedFading = 24f,
    };
}
