using Skyline.Content.Combat;
using Skyline.Content.Heroes.Gromdar.Clips;
using Skyline.Content.Heroes.Shared;
using Skyline.Content.Heroes.Shared.Movement;
using Skyline.Content.Heroes.Shared.Threads;
using Skyline.Engine.Core.Numerics;
using Skyline.Movement.States;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Skills.Traversal.Leaping;
using Skyline.Units.Attributes;
using Skyline.Units.Conditions;

namespace Skyline.Content.Heroes.Gromdar.Skills;

/// <summary>How Gromdar gets around: a run that gathers speed, charged leaps, and walls taken grip by grip.</summary>
public sealed class GromdarLeaps
{
    /// <summary>The top speed setting; the stride doubles it, to about that of a car.</summary>
    public const float TopSpeed = 11f;

    public GromdarLeaps()
    {
        Leap = CreateLeap();
        Hang = new WallHangingSkillModel
        {
            Key = "Gromdar",
            BreakPriority = HitPriority.Light,
            StartLeftHangingAnimation = GromdarAnimations.Grip[0],
            StartRightHangingAnimation = GromdarAnimations.Grip[1],
            HangingTime = 2.4f,
            HangingAnimationScale = 0.4f,
            EnableAutoJump = true,
            JumpSkill = Leap,
        };
    }

    public GroundedAccelerationMovementSettings Run { get; } = new()
    {
        MaxSpeed = TopSpeed,
        AccelerationTime = 2f,
        DeccelerationTime = 0.45f,
        AngularSpeedSlowdown = 2f,
        AngularSpeedSlowdownCurve = Curve.Linear((0f, 0f), (1f, 1f)),
    };

    public GromdarJumpSkillModel Leap { get; }

    public WallHangingSkillModel Hang { get; }

    public GromdarJumpObserverPassiveSkillModel CreateObserver() => new()
    {
        Key = "Gromdar",
        GromdarJump = Leap,
        EnableEdgeAutoJump = true,
        DistanceToEdge = 3.5f,
        MinimalVelocityToAutoJump = 5f,
    };

    /// <summary>He never rolls or dives: he comes down on his feet, and the street gives way.</summary>
    public FreeFallMoveStateSettings CreateFall() => FallTuning.Create() with
    {
        BeginFallIdVariants = [GromdarAnimations.FallVariant],
        RotationSpeed = 160f,
        FastLandingFallingState = 0.42f,
        FastLandingConfig = Crash(GromdarAnimations.Land[0], keptSpeed: 0f, duration: 0.55f),
        FastLandingRunConfig = Crash(GromdarAnimations.Land[1], keptSpeed: 0.9f, duration: 0.45f),
        WallHangingSkill = Hang,
    };

    private static FreeFallLandingConfig Crash(AnimatorTriggerInfo animation, float keptSpeed, float duration) => new()
    {
        HeightForLanding = 0.2f,
        LandingAnimation = animation,
        HorizontalSpeedScaler = keptSpeed,
        AnimationDurationScale = duration,
    };

    private static GromdarJumpData Push(int push, int flight) =>
        new() { PushAnimation = GromdarAnimations.Push[push], FlyAnimation = GromdarAnimations.Soar[flight] };

    private GromdarJumpSkillModel CreateLeap() => new()
    {
        Key = "Gromdar",
        SkillFamily = SkillFamilies.Jump,
        UseButtonTrigger = ButtonState.Release,
        BreakPriority = HitPriority.Heavy,
        SearchConfig = TargetSearches.Nobody(
            new UnitOrCondition { OrConditions = [ThreadTargets.IsGrounded, AttributeConditions.Has(UnitAttributesUtility.WallHanging)] }),
        StandstillJump = Push(0, flight: 0),
        MoveJump = Push(1, flight: 0),
        WallLeftJump = Push(2, flight: 1),
        WallRightJump = Push(3, flight: 2),
        VelocityToExit = 5f,
        MinJumpHeight = 9f,
        MaxJumpHeight = 26f,
        HighJumpHoldTime = 0.87f,
        EnableInputControls = true,
        RotateSpeed = 45f,
        JoystickExtraSpeed = 0.3f,
        AccelerateSettings = Run,
        EnableStickBasedJumpDirection = true,
        StickHorizontalSpeed = 7f,
    };
}
