using System.Numerics;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Combat;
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
    private const float MaxSpeed = 42f;

    /// <summary>From this speed on, he flies level with the stick at rest; long flights settle to it.</summary>
    private const float CruiseSpeed = 26f;

    /// <summary>Held up, he climbs until this speed is left, and goes on level.</summary>
    private const float SlowSpeed = 24f;

    /// <summary>The slope of the steepest climb.</summary>
    private const float Climb = 0.55f;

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
    /// Letting go levels out, stick forward turns speed into height, and pulling back dives for more. In a dive he sinks faster than his
    /// nose points down: steeper than this, his head would keep him off a wall up which he could run.
    /// </summary>
    public static ValdricFlightMovementSettings CreateHandling() => new()
    {
        InvertPullControl = true,

        // It jumps over 0: there he would drop like a stone, or turn all the way at the slightest tilt aside.
        AngleOfAttackByInput = Curve.Linear((-1f, -0.34f), (-0.7f, -0.31f), (-0.38f, -0.12f), (-0.38f, 0.12f), (0f, 0.3f), (1f, Climb)),
        XAxisProgress = Curve.Linear((-1f, -1.2f), (-0.7f, -0.5f), (0.7f, 0.5f), (1f, 1.2f)),
        VerticalDirectionBySpeed = Curve.Linear((0f, 0.45f), (SlowSpeed / MaxSpeed, 1f / (1f + Climb)), (CruiseSpeed / MaxSpeed, 1f)),
        InputPowerBySpeed = Curve.Constant(0.75f),
        MaxSpeed = MaxSpeed,
        MinimalHorizontalSpeedOnStart = CruiseSpeed,
        Acceleration = 0.3f,

        // A dive gains more than a climb loses, so that swooping pays.
        GravityByAngle = Curve.Linear((60f, -0.85f), (100f, -1f), (110f, -2.1f)),
        GravityByHorizontalVelocity = Curve.Constant(1f),
        DownForce = 1.5f,
        DownForceByAngle = Curve.Linear((70f, 0f), (88f, 1f), (100f, 1f), (110f, 10f)),
        HorizontalAnglesRange = new Vector2(80f, 100f),
        HorizontalVelocityScale = CruiseSpeed / MaxSpeed,
        DurationToStartClampVelocity = 3f,
        VelocityNormalizeSpeed = 3f,
        TurnSpeed = 150f,
        TargetRoll = 32f,
        RollSpeed = 110f,
        RollTrailEffectChangeSpeed = 2f,
        AnimationTiltByAngle = Curve.Linear((55f, 0.2f), (92f, 0.35f), (110f, -0.4f)),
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
