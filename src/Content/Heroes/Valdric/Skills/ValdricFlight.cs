using System.Numerics;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Combat;
using Skyline.Content.Controls;
using Skyline.Engine.Core.Numerics;
using Skyline.Movement.States.Gliding;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework.Search;
using Skyline.Skills.Traversal.Dashing;
using Skyline.Skills.Traversal.Gliding;
using Skyline.Units.Attributes;
using Skyline.Units.Conditions;

namespace Skyline.Content.Heroes.Valdric.Skills;

/// <summary>How Valdric gets into the air, and how his wings handle there.</summary>
public sealed class ValdricFlight
{
    private const float MaxSpeed = 38f;
    private const float CruiseSpeed = 18f;

    public GlidingSkillModel TakeOff { get; } = new()
    {
        Key = "Valdric",
        SkillFamily = SkillFamilies.Jump,
        UseButtonTrigger = ButtonState.Press,
        BreakPriority = HitPriority.Heavy,
        SearchConfig = While(AttributeConditions.LacksAll(UnitAttributesUtility.GlidingInAir, UnitAttributesUtility.WallRunning)),
        JumpBeginAnimation = Triggers.TakeOff,
        JumpFlyAnimation = ValdricClips.Wings[0],
        JumpVerticalVelocity = 28f,
        JumpForwardVelocity = 5f,
    };

    public ValdricVerticalDashSkillModel Updraught { get; } = new()
    {
        Key = "ValdricUp",
        SkillFamily = SkillFamilies.Sprint,
        UseButtonTrigger = ButtonState.Press,
        BreakPriority = HitPriority.Heavy,
        ChargeCooldown = 5f,
        SearchConfig = While(AttributeConditions.LacksAll(UnitAttributesUtility.WallRunning)),
        DashAnimation = ValdricClips.Wings[1],
        UseHeight = true,
        Height = 14f,
        MovementCurve = Curve.Smooth((0f, 0f), (0.4f, 0.65f), (1f, 1f)),
        PreservedHorizontalVelocity = 0.6f,
    };

    public ValdricVerticalDashSkillModel Tailwind { get; } = new()
    {
        Key = "ValdricAhead",
        SkillFamily = SkillFamilies.Sprint,
        UseButtonTrigger = ButtonState.Press,
        BreakPriority = HitPriority.Heavy,
        ChargeCooldown = 4f,
        SearchConfig = While(AttributeConditions.Has(UnitAttributesUtility.GlidingInAir)),
        DashAnimation = ValdricClips.Wings[2],
        MinimalVelocityToDash = 40f,
        VelocityScale = 0.85f,
    };

    /// <summary>
    /// Stick forward holds the nose up: level at cruising speed, and a climb that spends whatever is faster. Letting go levels out a
    /// little lower, and pulling back dives.
    /// </summary>
    public static ValdricFlightMovementSettings CreateHandling() => new()
    {
        InvertPullControl = true,
        AngleOfAttackByInput = Curve.Linear((-0.3f, -0.25f), (-0.29f, 0.2f), (0.6f, 0.25f)),
        XAxisProgress = Curve.Linear((-1f, -0.22f), (1f, 0.22f)),
        VerticalDirectionBySpeed = Curve.Linear((0f, 0.6f), (CruiseSpeed / MaxSpeed, 0.8f), (0.75f, 1f)),
        InputPowerBySpeed = Curve.Constant(0.75f),
        MaxSpeed = MaxSpeed,
        MinimalHorizontalSpeedOnStart = CruiseSpeed,
        Acceleration = 0.3f,

        // A dive gains more than a climb loses, so that swooping pays.
        GravityByAngle = Curve.Linear((75f, -0.7f), (105f, -1.1f)),
        GravityByHorizontalVelocity = Curve.Constant(1f),
        DownForce = 0.7f,
        DownForceByAngle = Curve.Linear((70f, 0f), (88f, 1f)),
        HorizontalAnglesRange = new Vector2(80f, 100f),
        HorizontalVelocityScale = 0.55f,
        DurationToStartClampVelocity = 3f,
        VelocityNormalizeSpeed = 3f,
        TurnSpeed = 120f,
        TargetRoll = 32f,
        RollSpeed = 110f,
        RollTrailEffectChangeSpeed = 2f,
        AnimationTiltByAngle = Curve.Linear((55f, 0.2f), (92f, 0.35f), (140f, -0.5f)),
        AnimationBySpeed = Curve.Linear((0f, 0f), (1f, 1f)),
        AnimationChangeSpeed = 5f,
    };

    public ValdricLandingMovementStateSettings CreateLanding() =>
        new() { Landing = Triggers.WingsLand, SpeedDecrease = 0.4f, SkillsToResetCooldown = [Updraught, Tailwind] };

    private static SearchUnitConfig While(IUnitCondition hero) => new()
    {
        TargetsCount = (0, int.MaxValue), UnitConditions = hero, TargetConditions = AttributeConditions.IsAlive,
        ScanMethod = VolumeScanMethod.Angle,
    };
}
