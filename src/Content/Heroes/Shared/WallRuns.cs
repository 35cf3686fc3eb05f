using System.Numerics;
using Skyline.Content.Controls;
using Skyline.Content.Heroes.Shared.Movement;
using Skyline.Movement.States;
using Skyline.Presentation.Animation;
using Skyline.Skills.Framework;
using Skyline.Skills.Traversal.Walls;

namespace Skyline.Content.Heroes.Shared;

/// <summary>How heroes come onto walls and leave them.</summary>
public static class WallRuns
{
    private static readonly AnimatorTriggerInfo Leap = new("Jump", 0);
    private static readonly AnimatorTriggerInfo Somersault = new("Jump", 1);

    public static BeginWallRunningSkillModel CreateStart(string key) => new()
    {
        Key = key, HorizontalDirectionFactor = 0.3f, UpMovementFactor = 0.5f, BreakPriority = 1,
    };

    public static WallRunningJumpSkillModel CreateJump(string key, float force) => new()
    {
        Key = key,
        SkillFamily = SkillFamilies.Jump,
        BreakPriority = 1,
        JumpForce = force,
        MaxJumpForce = force * 1.6f,
        SimplifyJumpUpAngle = true,
        JumpConfigurations = [new(new Vector2(-40f, 40f), Leap), new(new Vector2(-180f, 180f), Leap, Somersault)],
        BackflipConfigurations = [new(new Vector2(-180f, 180f), Somersault)],
    };

    /// <summary>The run of a hero without threads.</summary>
    public static WallRunningMovementStateSettings CreateRun(
        ActiveSkillModel jump, ActiveSkillModel evade, WallRunningJumpSkillModel wallJump, float speed) => new()
        {
            WallRunSkillExecutor = jump,
            WebSwingSkill = jump,
            JumpSkillExecutor = evade,
            JumpAwaySkill = wallJump,
            DisableWebSkills = true,
            LockDirection = true,
            UnlockDirectionDuration = WallRunTuning.SecondsToUnlock,
            UnlockDirectionPattern = WallRunTuning.Unlocking,
            RunSpeed = speed,
            MovementAcceleration = 24f,
            MovementFriction = WallRunTuning.Friction,
            StopMovementSpeed = 30f,
            MinimalAngleForBackflip = 25f,
            MinimalJumpOutY = 0.35f,
            MinimalJumpOutNormal = 0.6f,
            MinimalJumpOutOnRoofNormal = 1.3f,
            CameraForwardUpdateSpeed = 5f,
            WallOffset = WallRunTuning.Gap,
        };
}
