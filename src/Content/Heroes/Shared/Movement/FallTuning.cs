using Skyline.Content.Characters.Clips;
using Skyline.Engine.Core.Numerics;
using Skyline.Movement.States;

namespace Skyline.Content.Heroes.Shared.Movement;

/// <summary>Fall settings and the four kinds of landing.</summary>
public static class FallTuning
{
    private static readonly FreeFallLandingConfig Step = new()
    {
        HeightForLanding = 0.15f,
        LandingAnimation = Triggers.Land[0],
        HorizontalSpeedScaler = 0.6f,
        AnimationDurationScale = 0.27f,
    };

    private static readonly FreeFallLandingConfig RunOn = new()
    {
        HeightForLanding = 0.15f,
        LandingAnimation = Triggers.Land[0],
        HorizontalSpeedScaler = 1f,
        AnimationDurationScale = 0.1f,
    };

    // The roll and the slam last until their clips let the legs go: "InterruptibleFrom" of the clip, as a share of its length.
    private static readonly FreeFallLandingConfig Roll = new()
    {
        HeightForLanding = 0.4f,
        LandingAnimation = Triggers.Land[1],
        HorizontalSpeedScaler = 0.8f,
        AnimationDurationScale = 0.75f,
    };

    private static readonly FreeFallLandingConfig Slam = new()
    {
        HeightForLanding = 0.4f,
        LandingAnimation = Triggers.Land[2],
        IsCrouchOnComplete = true,
        HorizontalSpeedScaler = 0f,
        AnimationDurationScale = 0.52f,
    };

    public static FreeFallMoveStateSettings Create() => new()
    {
        BeginFallIdVariants = [0],
        MinFallingStateToLand = 0.01f,
        AirHorizontalFriction = 0.03f,
        MinimalHorizontalVelocity = 1f,
        MaximalHorizontalVelocity = 14f,
        StickHorizontalAcceleration = 0.22f,
        RotationSpeed = 240f,
        FallingStateVelocityPattern = Curve.Linear((-1f, 1f), (-0.2f, 0.15f), (0f, 0f)),
        FastLandingFallingState = 0.55f,
        RunSpeed = 4f,
        SlowLandingConfig = Step,
        SlowLandingRunConfig = RunOn,
        FastLandingConfig = Slam,
        FastLandingRunConfig = Roll,
    };
}
