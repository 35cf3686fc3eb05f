using Skyline.Engine.Numerics;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Movement.Machines;
using Skyline.Movement.States;

namespace Skyline.Content.Movement;

/// <summary>Which way of moving each hero has.</summary>
public static class MovementMachines
{
    public static MovementStateMachineFactoryConfiguration Make() => new()
    {
        UnitMovementFactoryTypeSet =
        [
            Row("Velkar", MovementStateMachineFactoryType.Velkar),
            Row("Gromdar", MovementStateMachineFactoryType.Gromdar, MakeHero(secondsUntilAcceleration: 2.5f)),
        ],
        PlayerBaseFactorySettings = MakeHero(),
        EnemyBaseFactorySettings = new ThirdPersonMovementSettings
        {
            GroundedSettings = new GroundedMovementSettings { TimeUntilAccelerate = -1f },
        },
    };

    private static UnitMovementFactoryTypeContainer Row(
        string hero, MovementStateMachineFactoryType type, ThirdPersonMovementSettings? settings = null) =>
        new() { Id = new UnitId(hero), FactoryType = type, Settings = settings };

    private static ThirdPersonMovementSettings MakeHero(float secondsUntilAcceleration = -1f) => new()
    {
        GroundedSettings = new GroundedMovementSettings
        {
            ExitStateScaleVelocity = 1f,
            WallRunningStartDelay = 0.35f,
            TimeUntilAccelerate = secondsUntilAcceleration,
        },
        GroundedAccelerationSettings = new GroundedAccelerationMovementSettings
        {
            MaxSpeed = 9.6f,
            AccelerationTime = 2f,
            DeccelerationTime = 0.7f,
            AngularSpeedSlowdown = 3f,
            AngularSpeedSlowdownCurve = Curve.Linear((0f, 0f), (1f, 1f)),
        },
        FreeFallSettings = FallNumbers.Make(),
    };
}
