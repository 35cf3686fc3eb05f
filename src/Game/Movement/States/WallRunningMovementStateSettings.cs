using Skyline.Engine.Core.Numerics;
using Skyline.Skills.Framework;

namespace Skyline.Movement.States;

/// <summary>Running along walls and jumping off them.</summary>
public sealed class WallRunningMovementStateSettings
{
    public List<ActiveSkillModel> SkillsToResetCooldown { get; init; } = [];

    /// <summary>Its family names the swing button.</summary>
    public ActiveSkillModel? WallRunSkillExecutor { get; init; }

    public ActiveSkillModel? WebZipSkillExecutor { get; init; }

    /// <summary>Its family names the button that jumps off the wall.</summary>
    public ActiveSkillModel? JumpSkillExecutor { get; init; }

    public bool LockDirection { get; init; }

    public float UnlockDirectionDuration { get; init; }

    /// <summary>The share of the direction that the stick takes over in each sixtieth of a second, as the run goes on.</summary>
    public Curve UnlockDirectionPattern { get; init; } = new();

    public float RunSpeed { get; init; }

    public float MovementFriction { get; init; }

    public float MovementAcceleration { get; init; }

    public bool JumpByReleaseWebSwingButton { get; init; }

    public bool EnableLongRoofJump { get; init; }

    public float RoofEdgeDistance { get; init; }

    public float JumpWebDistance { get; init; }

    public float MaxSurfaceInclinationAngle { get; init; } = 100f;

    public ActiveSkillModel? WebSwingSkill { get; init; }

    public ActiveSkillModel? JumpAwaySkill { get; init; }

    public ActiveSkillModel? JumpAwayWebSkill { get; init; }

    public ActiveSkillModel? SimplyJumpWebSkill { get; init; }

    public bool DisableWebSkills { get; init; }

    public bool UseCameraRayForJump { get; init; }

    public float MinimalAngleForBackflip { get; init; }

    public float MaxAngleToJumpOnRoof { get; init; } = 40f;

    public float MinimalJumpOutY { get; init; }

    public float MinimalJumpOutOnRoofNormal { get; init; }

    public float MinimalJumpOutNormal { get; init; }

    public float CameraForwardUpdateSpeed { get; init; } = 0.2f;

    public float MinimalCameraForwardDlt { get; init; } = 0.02f;

    /// <summary>The gap between body and wall.</summary>
    public float WallOffset { get; init; } = 0.4f;

    public float StopMovementSpeed { get; init; } = 0.02f;

    public string JumpSkillFamilyExecutor => JumpSkillExecutor?.SkillFamily ?? "";
}
