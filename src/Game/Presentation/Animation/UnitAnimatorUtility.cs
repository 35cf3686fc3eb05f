using Skyline.Engine.Animation;

namespace Skyline.Presentation.Animation;

/// <summary>The parameters that the game and its clips agree on.</summary>
public static class UnitAnimatorUtility
{
    public const string IdleStyleTrigger = "IdleStyle";
    public const string RotationStartTrigger = "StartRotate";

    public static int IsRunParameterHash { get; } = Animator.IdOf("IsRun");

    public static int IsGroundedParameterHash { get; } = Animator.IdOf("isGrounded");

    public static int IsOnPillarParameterHash { get; } = Animator.IdOf("isOnPillar");

    public static int RotateDirectionIsRightParameterHash { get; } = Animator.IdOf("RotateDirection");
}
