using Skyline.Content.Heroes.Quillon.Skills;
using Skyline.Content.Heroes.Velkar.Skills;
using Skyline.Engine.Core.Numerics;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Movement.Machines;
using Skyline.Movement.States;

namespace Skyline.Content.Heroes.Shared.Movement;

/// <summary>The movement state machine and settings of each hero.</summary>
public static class MovementMachines
{
    public static MovementStateMachineFactoryConfiguration Make()
    {
        var strands = MakeStrandRunner(new VelkarSkills());
        return new MovementStateMachineFactoryConfiguration
        {
            UnitMovementFactoryTypeSet =
            [
                Row("Velkar", MovementStateMachineFactoryType.Velkar, strands),
                Row("Quillon", MovementStateMachineFactoryType.Quillon, MakeWallRunner(new QuillonSkills())),
                Row("Gromdar", MovementStateMachineFactoryType.Gromdar, MakeRunner(secondsUntilAcceleration: 2.5f)),
            ],
            PlayerBaseFactorySettings = strands,
            EnemyBaseFactorySettings = new ThirdPersonMovementSettings { GroundedSettings = MakeGround(secondsUntilAcceleration: -1f) },
        };
    }

    private static UnitMovementFactoryTypeContainer Row(
        string hero, MovementStateMachineFactoryType type, ThirdPersonMovementSettings settings) =>
        new() { Id = new UnitId(hero), FactoryType = type, Settings = settings };

    private static ThirdPersonMovementSettings MakeStrandRunner(VelkarSkills skills) => new()
    {
        GroundedSettings = MakeGround(secondsUntilAcceleration: -1f),
        FreeFallSettings = FallTuning.Make(),
        BeginWallRunSettings = new BeginWallRunningMovementStateSettings { BeginWallRunningSkill = skills.BeginWallRun },
        WallRunningSettings = WallRunTuning.Make(skills),
        OnPillarSettings = PerchTuning.Make(),
    };

    private static ThirdPersonMovementSettings MakeWallRunner(QuillonSkills skills) => new()
    {
        GroundedSettings = MakeGround(secondsUntilAcceleration: -1f),
        FreeFallSettings = FallTuning.Make(),
        BeginWallRunSettings = new BeginWallRunningMovementStateSettings { BeginWallRunningSkill = skills.BeginWallRun },
        WallRunningSettings = WallRunTuning.Make(skills),
    };

    private static ThirdPersonMovementSettings MakeRunner(float secondsUntilAcceleration) => new()
    {
        GroundedSettings = MakeGround(secondsUntilAcceleration),
        GroundedAccelerationSettings = new GroundedAccelerationMovementSettings
        {
            MaxSpeed = 9.6f,
            AccelerationTime = 2f,
            DeccelerationTime = 0.7f,
            AngularSpeedSlowdown = 3f,
            AngularSpeedSlowdownCurve = Curve.Linear((0f, 0f), (1f, 1f)),
        },
        FreeFallSettings = FallTuning.Make(),
    };

    private static GroundedMovementSettings MakeGround(float secondsUntilAcceleration) => new()
    {
        ExitStateScaleVelocity = 1f,
        WallRunningStartDelay = 0.35f,
        TimeUntilAccelerate = secondsUntilAcceleration,
    };
}
