using Skyline.Engine.Core.Numerics;
using Skyline.Skills.Framework;

namespace Skyline.Movement.States;

/// <summary>Falling and landing.</summary>
public sealed record FreeFallMoveStateSettings
{
    public string FallingStateKey { get; init; } = "FallingState";

    public string BeginFallTrigger { get; init; } = "Fall";

    /// <summary>At least one.</summary>
    public List<int> BeginFallIdVariants { get; init; } = [];

    public float MinFallingStateToLand { get; init; }

    /// <summary>Speed lost in 1/60 s.</summary>
    public float AirHorizontalFriction { get; init; }

    public float MinimalHorizontalVelocity { get; init; }

    public float MaximalHorizontalVelocity { get; init; }

    /// <summary>Speed gained in 1/60 s with the stick held.</summary>
    public float StickHorizontalAcceleration { get; init; }

    public float RotationSpeed { get; init; }

    /// <summary>Maps the fraction of the maximum fall speed to the animator's falling state.</summary>
    public Curve FallingStateVelocityPattern { get; init; } = new();

    public float FastLandingFallingState { get; init; }

    public float RunSpeed { get; init; }

    public FreeFallLandingConfig SlowLandingConfig { get; init; } = new();

    public FreeFallLandingConfig SlowLandingRunConfig { get; init; } = new();

    public FreeFallLandingConfig FastLandingConfig { get; init; } = new();

    public FreeFallLandingConfig FastLandingRunConfig { get; init; } = new();

    public float WallRunningMaxAngle { get; init; } = 60f;

    /// <summary>What a hero does who falls against a wall, such as clinging to it; null for nothing.</summary>
    public ActiveSkillModel? WallHangingSkill { get; init; }

    public FreeFallLandingConfig GetLandingConfig(float fallingState, float speed) =>
        (fallingState >= FastLandingFallingState, speed >= RunSpeed) switch
        {
            (true, true) => FastLandingRunConfig,
            (true, false) => FastLandingConfig,
            (false, true) => SlowLandingRunConfig,
            _ => SlowLandingConfig,
        };
}
