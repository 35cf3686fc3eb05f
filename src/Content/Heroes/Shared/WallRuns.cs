using System.Numerics;
using Skyline.Content.Heroes.Shared.Movement;
using Skyline.Movement.States;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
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
    /// <param name="jump">A press of its button leaves the wall.</param>
    /// <param name="evade">So does a press of this one's.</param>
    /// <param name="wallJump">Leaves the wall.</param>
    /// <param name="speed">Metres a second.</param>
    /// <param name="steepestTurn">Whoever runs up at fewer degrees from the vertical flips back off the wall, and still faces it.</param>
    public static WallRunningMovementStateSettings CreateRun(
        ActiveSkillModel jump, ActiveSkillModel evade, WallRunningJumpSkillModel wallJump, float speed, float steepestTurn = 25f) => new()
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
            MinimalAngleForBackflip = steepestTurn,
            MinimalJumpOutY = 0.35f,
            MinimalJumpOutNormal = 0.6f,
            MinimalJumpOutOnRoofNormal = 1.3f,
            CameraForwardUpdateSpeed = 5f,
            WallOffset = WallRunTuning.Gap,
        };
}
