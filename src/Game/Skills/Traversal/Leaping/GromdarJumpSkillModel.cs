using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Movement.States;
using Skyline.Presentation.Animation;
using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Skills.Traversal.Leaping;

/// <summary>Settings of a <see cref="GromdarJumpSkill"/>.</summary>
public sealed class GromdarJumpSkillModel : ActiveSkillModel
{
    public GromdarJumpData StandstillJump { get; init; } = new();

    /// <summary>Off a wall that the left hand holds.</summary>
    public GromdarJumpData WallLeftJump { get; init; } = new();

    public GromdarJumpData WallRightJump { get; init; } = new();

    public GromdarJumpData MoveJump { get; init; } = new();

    /// <summary>The skill hands over to the fall when the vertical speed drops below this.</summary>
    public float VelocityToExit { get; init; } = 10f;

    /// <summary>The height of a tap. The height grows in proportion to the hold time.</summary>
    public float MinJumpHeight { get; init; }

    public float MaxJumpHeight { get; init; }

    /// <summary>Seconds beyond which holding the button adds nothing.</summary>
    public float HighJumpHoldTime { get; init; }

    /// <summary>Lets the stick steer in the air.</summary>
    public bool EnableInputControls { get; init; }

    /// <summary>Degrees a second toward the stick.</summary>
    public float RotateSpeed { get; init; }

    /// <summary>Metres a second that a full stick adds in each sixtieth of a second, up to the walk speed.</summary>
    public float JoystickExtraSpeed { get; init; } = 0.25f;

    /// <summary>Its top speed, times <see cref="MaxJumpHeight"/>, caps the speed that the stick can add.</summary>
    public required GroundedAccelerationMovementSettings AccelerateSettings { get; init; }

    /// <summary>Lets the stick lead a leap off a wall to the side.</summary>
    public bool EnableStickBasedJumpDirection { get; init; }

    /// <summary>The speed to the side with a full stick.</summary>
    public float StickHorizontalSpeed { get; init; }

    public AnimatorTriggerInfo GetPrepareJumpAnimation(bool isStandstill, bool isGrounded, bool isLeftHand) =>
        GetVariant(isStandstill, isGrounded, isLeftHand).PushAnimation;

    public AnimatorTriggerInfo? GetTransitionJumpAnimation(bool isStandstill, bool isGrounded, bool isLeftHand) =>
        GetVariant(isStandstill, isGrounded, isLeftHand).TransitionToFlyAnimation;

    public void PlayFlyAnimation(IUnitAnimator animator, bool isStandstill, bool isGrounded, bool isLeftHand)
    {
        if (GetVariant(isStandstill, isGrounded, isLeftHand).FlyAnimation is { } fly)
        {
            animator.SetTrigger(fly);
        }
    }

    public override IActiveSkill CreateSkill(IUnit unit, Container container) =>
        new GromdarJumpSkill(unit, this, container.Resolve<IConfigProviderService>());

    private GromdarJumpData GetVariant(bool isStandstill, bool isGrounded, bool isLeftHand) => isGrounded
        ? isStandstill ? StandstillJump : MoveJump
        : isLeftHand ? WallLeftJump : WallRightJump;
}
