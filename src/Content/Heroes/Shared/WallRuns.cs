using System.Numerics;
using Skyline.Content.Controls;
using Skyline.Presentation.Animation;
using Skyline.Skills.Traversal.Walls;

namespace Skyline.Content.Heroes.Shared;

/// <summary>How heroes come onto walls and leave them.</summary>
public static class WallRuns
{
    private static readonly AnimatorTriggerInfo Leap = new("Jump", 0);
    private static readonly AnimatorTriggerInfo Somersault = new("Jump", 1);

    public static BeginWallRunningSkillModel MakeStart(string key) => new()
    {
        Key = key, HorizontalDirectionFactor = 0.3f, UpMovementFactor = 0.5f, BreakPriority = 1,
    };

    public static WallRunningJumpSkillModel MakeJump(string key, float force) => new()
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
}
