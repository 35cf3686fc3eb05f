using Skyline.Content.Heroes.Quillon.Skills;
using Skyline.Content.Heroes.Velkar.Skills;
using Skyline.Engine.Core.Numerics;
using Skyline.Movement.States;

namespace Skyline.Content.Heroes.Shared.Movement;

/// <summary>How heroes run on walls.</summary>
public static class WallRunTuning
{
    // The clips set their feet on a wall half a metre ahead: radius and gap together.
    private const float Gap = 0.2f;

    /// <summary>The arrival gives way to the stick within a quarter of a second.</summary>
    private static readonly Curve Unlocking = Curve.Linear((0f, 0f), (0.3f, 0.2f), (1f, 1f));

    public static WallRunningMovementStateSettings Make(VelkarSkills skills) => new()
    {
        SkillsToResetCooldown = [skills.Zip],
        WallRunSkillExecutor = skills.Swing,
        WebSwingSkill = skills.Swing,
        WebZipSkillExecutor = skills.Zip,
        JumpSkillExecutor = skills.Evade,
        JumpAwaySkill = skills.WallJump,
        JumpAwayWebSkill = skills.RoofWebJump,
        SimplyJumpWebSkill = skills.WallWebJump,
        EnableLongRoofJump = true,
        RoofEdgeDistance = 28f,
        JumpWebDistance = 14f,
        LockDirection = true,
        UnlockDirectionDuration = 0.25f,
        UnlockDirectionPattern = Unlocking,
        RunSpeed = 13f,
        MovementAcceleration = 18f,
        MovementFriction = 45f,
        StopMovementSpeed = 30f,
        MinimalAngleForBackflip = 25f,
        MinimalJumpOutY = 0.35f,
        MinimalJumpOutNormal = 0.6f,
        MinimalJumpOutOnRoofNormal = 1.3f,
        CameraForwardUpdateSpeed = 5f,
        WallOffset = Gap,
    };

    public static WallRunningMovementStateSettings Make(QuillonSkills skills) => new()
    {
        JumpSkillExecutor = skills.Leap,
        JumpAwaySkill = skills.WallJump,
        DisableWebSkills = true,
        LockDirection = true,
        UnlockDirectionDuration = 0.25f,
        UnlockDirectionPattern = Unlocking,
        RunSpeed = 17f,
        MovementAcceleration = 24f,
        MovementFriction = 45f,
        StopMovementSpeed = 30f,
        MinimalAngleForBackflip = 25f,
        MinimalJumpOutY = 0.35f,
        MinimalJumpOutNormal = 0.6f,
        MinimalJumpOutOnRoofNormal = 1.3f,
        CameraForwardUpdateSpeed = 5f,
        WallOffset = Gap,
    };
}
