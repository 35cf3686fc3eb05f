using System.Numerics;
using Skyline.Content.Audio;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Combat;
using Skyline.Content.Heroes.Shared.Strands;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Input;
using Skyline.Presentation.Webs;
using Skyline.Skills.Traversal.Jumping;
using Skyline.Skills.Traversal.Swinging;
using Skyline.Units.Attributes;

namespace Skyline.Content.Heroes.Shared.Threads;

/// <summary>The swing: about a second on the strand and nearly as long in flight, reaching full speed with the third swing.</summary>
public static class ThreadSwing
{
    /// <summary>Peaks after half a second, when the first strand attaches; the forward speed starts a swing from a stand.</summary>
    public static JumpSkillModel CreateJump(string key) => new()
    {
        Key = $"{key}Jump",
        SkillFamily = SkillFamilies.Jump,
        UseButtonTrigger = ButtonState.Press,
        JumpFlyAnimation = Triggers.Jump,
        JumpVerticalVelocity = 14.5f,
        EnableInputControls = true,
        HorizontalVelocityRange = new Vector2(2.5f, 2.5f),
        RotateSpeed = 260f,
        JoystickExtraSpeed = 0.05f,
    };

    /// <param name="jump">For a start from the ground.</param>
    /// <param name="key">Tells the two ways to begin apart.</param>
    /// <param name="trigger">Either the press of the button, or that it is still held after something else has ended.</param>
    public static WebSwingingSkillModel Create(JumpSkillModel jump, string key, ButtonState trigger) => new()
    {
        Key = key,
        SkillFamily = SkillFamilies.WebSwing,
        UseButtonTrigger = trigger,
        BreakPriority = 2,
        RunSkillCondition = AttributeConditions.LacksAll(UnitAttributesUtility.WallRunning, UnitAttributesUtility.BeginWallRunning),
        MaxYVelocityCondition = 1f,
        AutoSwinging = true,
        AngleForAutoWebSwinging = 33f,
        SpeedDecreeseForAutoWebSwinging = 0.82f,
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
        AirHoldPrefab = WebTemplates.CreateKite(),
        WebLifetime = 0.8f,
        WebSet = [new MathWebConfig(WebShapes.Thrown, WebShapes.Released)],

        ReleaseVelocityDirection = Curve.Linear((-30f, 5.4f), (0f, 15f), (30f, 32f), (50f, 38f)),
        ReleaseVelocityForce = Curve.Linear((0f, 1.77f), (40f, 5.3f)),
        ReleaseVelocityMinimalY = 10.1f,
        VelocityScale = 1f,

        SwingInitialSpeedScale = 0.95f,
        VelocityMinimal = 18f,
        VelocityLimit = 40f,
        VelocityChangeSpeed = 8.2f,
        TensionPower = 1.22f,

        // Whoever falls fast passes below the hold on a slack strand: once it goes taut, it has to turn him upward before it brakes him.
        TensionPowerPattern = Curve.Linear((0f, 1f), (10f, 1.5f)),
        RopeLenghtChangeSpeed = 21f,
        WebMinimalCutLength = 5.4f,
        CameraImpact = 170f,
        StickForce = 4.2f,
        RotationSpeed = 299f,
        AnimationAngleSpeed = 220f,

        // Reaches across a whole street, which keeps a player who does not steer in its middle.
        BuildingDetectDistance = 19f,
        BuildingReverseForce = 91f,
        BuildingForcePattern = Curve.Linear((0f, 1f), (0.5f, 0.54f), (1f, 0f)),
        BuildingForceScalePattern = Curve.Linear((0f, 0.21f), (1f, 1f)),

        FloorDetectDistance = 11f,
        FloorReverseForce = 1f,
        FloorForcePattern = Curve.Linear((0f, 1f), (1f, 0.35f)),
    };
}
