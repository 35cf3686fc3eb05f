using System.Numerics;
using Skyline.Content.Audio;
using Skyline.Content.Cameras;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Combat;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Skills.Traversal.Zipping;
using Skyline.Units.Attributes;

namespace Skyline.Content.Heroes.Shared.Threads;

/// <summary>The zip: a pull, a straight flight and a perch on the anchor.</summary>
public static class ThreadZip
{
    public static WebZipSkillModel Create(string key) => new()
    {
        Key = key,
        SkillFamily = SkillFamilies.WebZip,
        UseButtonTrigger = ButtonState.Press,
        BreakPriority = 2,
        LaunchCondition = AttributeConditions.IsAlive,
        IsOnPillar = AttributeConditions.Has(UnitAttributesUtility.OnPillar),
        IsOnAir = AttributeConditions.Has(UnitAttributesUtility.InAir),
        ShortDistance = 14f,
        WebLifetime = 0.5f,
        ActivatedJump = true,
        JumpAnimation = Triggers.ZipJump,
        JumpAngle = 42f,
        JumpMinimalSpeed = 24f,
        JumpTrigger = AnimatorEventsConfig.START_JUMP,
        WebShootSound = Sounds.StrandShot,
        CameraBaseDamping = GameCameras.Damping,
        CameraZipDamping = new Vector3(0.7f),
        ZipVariants =
        {
            [WebZipType.LongGround] = Fly(hasShot: true, speed: 46f),
            [WebZipType.ShortGround] = Fly(hasShot: true, speed: 30f),
            [WebZipType.LongAir] = FlyOn(speed: 46f, startShare: 0.55f),
            [WebZipType.ShortAir] = FlyOn(speed: 30f, startShare: 0.3f),
        },
    };

    public static WebZipConfig Fly(bool hasShot, float speed) => new()
    {
        HasShootAnimation = hasShot,
        WebShootAniamtion = Triggers.WebZipShot,
        AccelerationPattern = Curve.Smooth((0f, 0.2f), (1f, 1f)),
        AccelerationDuration = 0.18f,
        FlySpeed = speed,
        LandingPattern = Curve.Linear((0f, 0f), (0.6f, 0.8f), (1f, 1f)),
        LandTimeScale = 1.4f,
        CompleteFlyDistance = 5f,
    };

    /// <summary>In the air the shot plays during the flight, so that the hero never hangs still.</summary>
    private static WebZipConfig FlyOn(float speed, float startShare) => Fly(hasShot: false, speed) with
    {
        JumpAniamtion = Triggers.WebZipShot,
        AccelerationPattern = Curve.Smooth((0f, startShare), (1f, 1f)),
        AccelerationDuration = 0.3f,
    };
}
