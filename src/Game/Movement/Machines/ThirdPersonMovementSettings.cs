using Skyline.Movement.States;
using Skyline.Movement.States.Climbing;
using Skyline.Movement.States.Gliding;

namespace Skyline.Movement.Machines;

/// <summary>The settings of all movement states of one kind of unit.</summary>
public sealed class ThirdPersonMovementSettings
{
    public GroundedMovementSettings GroundedSettings { get; init; } = new();

    public ValdricFlightMovementSettings ValdricFlightSettings { get; init; } = new();

    public ValdricLandingMovementStateSettings ValdricFlightLandingSettings { get; init; } = new();

    public GroundedAccelerationMovementSettings GroundedAccelerationSettings { get; init; } = new();

    /// <summary>Only for a hero who hovers.</summary>
    public FloatInAirMovementStateSettings? FloatInAirSettings { get; init; }

    public FreeFallMoveStateSettings FreeFallSettings { get; init; } = new();

    public BeginClimbMoveStateSettings BeginClimbSettings { get; init; } = new();

    public ClimbMoveStateSettings ClimbSettings { get; init; } = new();

    public BeginWallRunningMovementStateSettings BeginWallRunSettings { get; init; } = new();

    public WallRunningMovementStateSettings WallRunningSettings { get; init; } = new();

    public SittingOnPillarStateSettings OnPillarSettings { get; init; } = new();
}
