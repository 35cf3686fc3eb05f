using System.Numerics;
using Skyline.Content.Audio;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Combat;
using Skyline.Content.Controls;
using Skyline.Content.Heroes.Shared.Strands;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Input;
using Skyline.Presentation.Webs;
using Skyline.Skills.Traversal.Jumping;
using Skyline.Skills.Traversal.Swinging;
using Skyline.Units.Attributes;

namespace Skyline.Content.Heroes.Velkar.Skills;

/// <summary>
/// Velkar's swing. A swing and the flight after it take about a second each; from the street, each of the first four swings adds about 5
/// m/s.
/// </summary>
public static class VelkarSwing
{
    /// <summary>High enough for the first strand to hold before the street comes near.</summary>
    public static JumpSkillModel MakeJump() => new()
    {
        Key = "VelkarJump",
        SkillFamily = SkillFamilies.Jump,
        UseButtonTrigger = ButtonState.Press,
        JumpBeginAnimation = Triggers.TakeOff,
        JumpFlyAnimation = Triggers.Jump,
        JumpVerticalVelocity = 18f,
        EnableInputControls = true,
        HorizontalVelocityRange = new Vector2(1f, 7f),
        HorizontalVelocityLimit = 11f,
        RotateSpeed = 260f,
        JoystickExtraSpeed = 0.12f,
    };

    /// <param name="jump">For a start from the ground.</param>
    /// <param name="key">Tells the two ways to begin apart.</param>
    /// <param name="trigger">Either the press of the button, or that it is still held after something else has ended.</param>
    public static WebSwingingSkillModel Make(JumpSkillModel jump, string key, ButtonState trigger) => new()
    {
        Key = key,
        SkillFamily = SkillFamilies.WebSwing,
        UseButtonTrigger = trigger,
        BreakPriority = 2,
        RunSkillCondition = AttributeConditions.LacksAll(UnitAttributesUtility.WallRunning, UnitAttributesUtility.BeginWallRunning),
        MaxYVelocityCondition = -3.5f,
        AutoSwinging = true,
        AngleForAutoWebSwinging = 38f,
        SpeedDecreeseForAutoWebSwinging = 0.62f,
        JumpFromPillarSpeed = 8f,
        JumpModel = jump,
        WebShootSound = Sounds.StrandShot,
        WebSwingAnimationConfigs = [new("WebSwing", 0, false, true), new("WebSwing", 1, true, false)],
        ShowWebSpawnAnimation = true,
        RightHandWebRelease = Triggers.WebShot[0],
        LeftHandWebRelease = Triggers.WebShot[1],
        CompleteSwingConfigs =
        [
            new(new Vector2(-180f, 180f), Triggers.WebRelease[0]),
            new(new Vector2(30f, 180f), Triggers.WebRelease[1]),
        ],
        AirHoldPrefab = WebTemplates.MakeKite(),
        WebLifetime = 0.8f,
        WebSet = [new MathWebConfig(WebShapes.Thrown, WebShapes.Released)],

        ReleaseVelocityDirection = Curve.Linear((-30f, 5f), (0f, 14f), (30f, 30f), (50f, 36f)),
        ReleaseVelocityForce = Curve.Linear((0f, 1f), (40f, 3f)),
        ReleaseVelocityMinimalY = 6f,
        ReleaseAimAngle = 25f,
        VelocityScale = 1f,

        SwingInitialSpeedScale = 1.06f,
        VelocityMinimal = 15.5f,
        VelocityLimit = 40f,
        VelocityChangeSpeed = 12f,
        TensionPower = 1.08f,
        RopeLenghtChangeSpeed = 22f,
        ReelAcceleration = 100f,
        WebMinimalCutLength = 5.5f,
        CameraImpact = 270f,
        StickForce = 1f,
        RotationSpeed = 420f,
        AnimationAngleSpeed = 220f,

        BuildingDetectDistance = 7f,
        BuildingReverseForce = 20f,
        BuildingForcePattern = Curve.Linear((0f, 1f), (1f, 0f)),
        BuildingForceScalePattern = Curve.Linear((0f, 0.3f), (1f, 1f)),

        FloorDetectDistance = 10f,
        FloorReverseForce = 1f,
        FloorForcePattern = Curve.Linear((0f, 1f), (1f, 0.5f)),
    };
}
