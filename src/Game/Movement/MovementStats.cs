namespace Skyline.Movement;

/// <summary>How a kind of unit moves.</summary>
public sealed class MovementStats
{
    public bool EnableWallClimbing { get; init; }

    public bool EnableWallRunning { get; init; }

    public bool RunByDefault { get; init; } = true;

    /// <summary>Whether an enemy runs while it attacks.</summary>
    public bool RunByDefaultAtSkill { get; init; }

    /// <summary>Metres a second, as all speeds here.</summary>
    public float WalkSpeed { get; init; } = 3f;

    public float RunSpeed { get; init; } = 6f;

    /// <summary>Degrees a second.</summary>
    public float RotateAcceleration { get; init; }

    /// <inheritdoc cref="RotateAcceleration"/>
    public float RotateClimbAcceleration { get; init; }

    /// <summary>Speed lost in a second when slowing down.</summary>
    public float MovementSpeedFading { get; init; } = 0.2f;

    /// <summary>Speed gained in a second when speeding up.</summary>
    public float MovementSpeedAcceleration { get; init; } = 0.2f;
}
