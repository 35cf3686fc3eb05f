using System.Numerics;
using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Movement.Anchors;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Effects;
using Skyline.Presentation.Webs;
using Skyline.Services.Audio;
using Skyline.Skills.Framework;
using Skyline.Skills.Traversal.Jumping;
using Skyline.Units;
using Skyline.Units.Conditions;
using Skyline.Utilities.Geometry;
using Skyline.Utilities.Randomness;

namespace Skyline.Skills.Traversal.Swinging;

/// <summary>How a hero swings through the city. Angles are those of the swing: 0 at its lowest point, above 0 on the way up.</summary>
public sealed class WebSwingingSkillModel : ActiveSkillModel
{
    public IUnitCondition? RunSkillCondition { get; init; }

    /// <summary>Above this vertical speed a hero still rises, and doesn't look for a hold yet.</summary>
    public float MaxYVelocityCondition { get; init; }

    /// <summary>Swing after swing, as long as the button is held.</summary>
    public bool AutoSwinging { get; init; }

    /// <summary>The angle at which the strand is let go by itself.</summary>
    public float AngleForAutoWebSwinging { get; init; }

    /// <summary>The share of the swing's highest speed at which the strand is let go by itself.</summary>
    public float SpeedDecreeseForAutoWebSwinging { get; init; } = 0.9f;

    /// <summary>Metres a second ahead, for a jump off a perch.</summary>
    public float JumpFromPillarSpeed { get; init; }

    public required JumpSkillModel JumpModel { get; init; }

    public EffectPreset? WebShootLeftHandEffect { get; init; }

    public EffectPreset? WebShootRightHandEffect { get; init; }

    public SoundKey? WebShootSound { get; init; }

    /// <summary>Opens at the end of a strand that holds in the air, heading the hero's way.</summary>
    public ITemplate<Component>? AirHoldPrefab { get; init; }

    public List<WebSwingAnimationConfig> WebSwingAnimationConfigs { get; init; } = [];

    /// <summary>The animator parameter that follows the swing angle.</summary>
    public string SwingAngleStateKey { get; init; } = "WebSwingAngle";

    /// <summary>Lets the hand throw the strand before the body hangs on it.</summary>
    public bool ShowWebSpawnAnimation { get; init; }

    public AnimatorTriggerInfo LeftHandWebRelease { get; init; } = new();

    public AnimatorTriggerInfo RightHandWebRelease { get; init; } = new();

    public List<WebSwingCompleteConfig> CompleteSwingConfigs { get; init; } = [];

    /// <summary>Seconds in which strands fade that were let go.</summary>
    public float WebLifetime { get; init; } = 1f;

    /// <summary>From the angle to the degrees by which the release points up.</summary>
    public Curve ReleaseVelocityDirection { get; init; } = new();

    /// <summary>From the angle to the metres a second that the release adds.</summary>
    public Curve ReleaseVelocityForce { get; init; } = new();

    public float ReleaseVelocityMinimalY { get; init; }

    public float SwingInitialSpeedScale { get; init; } = 1.3f;

    /// <summary>Starts each swing from rest.</summary>
    public bool ResetSpeed { get; init; }

    public float TensionPower { get; init; } = 1.1f;

    public Curve TensionPowerPattern { get; init; } = Curve.Constant(1f);

    /// <summary>A factor of the release speed.</summary>
    public float VelocityScale { get; init; }

    /// <inheritdoc cref="VelocityScale"/>
    public Curve ScaleVelocityAnglePattern { get; init; } = Curve.Constant(1f);

    /// <summary>Degrees a second that a swing turns to where the player looks or steers.</summary>
    public float CameraImpact { get; init; }

    /// <summary>Degrees a second that the body turns to where it flies.</summary>
    public float RotationSpeed { get; init; }

    /// <summary>Degrees per second at which the model follows the swing angle.</summary>
    public float AnimationAngleSpeed { get; init; }

    /// <summary>Metres a second.</summary>
    public float RopeLenghtChangeSpeed { get; init; }

    public float WebMinimalCutLength { get; init; }

    /// <summary>The speed with which a swing starts at least.</summary>
    public float VelocityMinimal { get; init; }

    public float VelocityLimit { get; init; }

    /// <inheritdoc cref="PendulumSettings.VelocityChangeSpeed"/>
    public float VelocityChangeSpeed { get; init; }

    /// <summary>Metres a second that a full stick adds each second.</summary>
    public float StickForce { get; init; }

    public float BuildingDetectDistance { get; init; }

    public float BuildingReverseForce { get; init; }

    public float BuildingForceScale { get; init; } = 3f;

    /// <summary>From the speed, as a share of the limit, to a factor of the push away from walls.</summary>
    public Curve BuildingForceScalePattern { get; init; } = Curve.Constant(1f);

    /// <summary>From the distance of a wall, as a share of the farthest, to a factor of the push.</summary>
    public Curve BuildingForcePattern { get; init; } = Curve.Constant(1f);

    /// <summary>From the degrees between facing and wall to a factor of the push.</summary>
    public Curve BuildingForceAnglePattern { get; init; } = Curve.Constant(1f);

    public float FloorDetectDistance { get; init; }

    public float FloorReverseForce { get; init; }

    /// <summary>From the distance of the ground, as a share of the farthest, to how much it counts.</summary>
    public Curve FloorForcePattern { get; init; } = Curve.Constant(1f);

    /// <summary>The strands of one swing.</summary>
    public List<MathWebConfig> WebSet { get; init; } = [];

    public override IActiveSkill CreateSkill(IUnit unit, Container container) => new WebSwingingSkill(
        unit, this, container.Resolve<IConfigProviderService>(), container.Resolve<IWebPositionProvider>(),
        container.Resolve<IWebSpawner>(), container.Resolve<ICameraManager>(), container.Resolve<SwingDebugSettings>());

    public float GetFloorReverseForce(float distance) => FloorReverseForce * FloorForcePattern.Evaluate(distance / FloorDetectDistance);

    public float GetBuildingReverseForce(float distance, float speed, float angle) =>
        BuildingReverseForce
        * BuildingForceScale
        * BuildingForceAnglePattern.Evaluate(angle)
        * BuildingForcePattern.Evaluate(distance / BuildingDetectDistance)
        * BuildingForceScalePattern.Evaluate(speed / VelocityLimit);

    public WebSwingCompleteConfig? GetCompleteConfig(float angle, IRandomService randomService) =>
        Pick(CompleteSwingConfigs.FindAll(config => config.AngleBorders.IsBetween(angle)), randomService);

    public WebSwingAnimationConfig? GetSwingAnimationId(WebSwingHand hand, IRandomService randomService) => Pick(
        WebSwingAnimationConfigs.FindAll(config => hand == WebSwingHand.Left ? config.CanBeUsedForLeftHand : config.CanBeUsedForRightHand),
        randomService);

    /// <summary>The velocity of a hero who lets go: along the ground as before, tilted up and sped up.</summary>
    public Vector3 GetThrow(float angle, Vector3 currentVelocity)
    {
        var velocity = GetReleaseVelocity(angle, currentVelocity);
        velocity.Y = MathF.Max(velocity.Y, ReleaseVelocityMinimalY);
        return velocity.Normalized() * MathF.Min(GetVelocityScaleForAngle(angle) * velocity.Length(), VelocityLimit);
    }

    private static T? Pick<T>(List<T> options, IRandomService randomService)
        where T : class => options.Count == 0 ? null : options[randomService.Range(0, options.Count)];

    private Vector3 GetReleaseVelocity(float angle, Vector3 currentVelocity)
    {
        var ahead = currentVelocity.Flat().Normalized();
        if (ahead.IsZero())
        {
            return Vector3.Zero;
        }

        var (sin, cos) = MathF.SinCos(ReleaseVelocityDirection.Evaluate(angle) * Maths.DegreesToRadians);
        return (ahead * cos + Maths.Up * sin) * (currentVelocity.Length() + ReleaseVelocityForce.Evaluate(angle));
    }

    private float GetVelocityScaleForAngle(float angle) => VelocityScale * ScaleVelocityAnglePattern.Evaluate(angle);
}
