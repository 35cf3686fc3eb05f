using Skyline.Content.Characters.Clips;
using Skyline.Presentation.Input;
using Skyline.Skills.Traversal.Walls;

namespace Skyline.Content.Heroes.Shared.Threads;

/// <summary>Heroes pull themselves up walls on two strands.</summary>
public static class ThreadWalls
{
    public static WallRunningWebJumpSkillModel CreateRoofJump(string key) => new()
    {
        Key = key,
        SkillFamily = SkillFamilies.WebZip,
        BreakPriority = 2,
        WebLifetime = 0.4f,
        WebHandleOffset = 1.2f,
        ZipConfig = ThreadZip.Fly(hasShot: false, speed: 30f),
        MinimalYSpeed = 8f,
        MinimalHeightOverRoof = 2.5f,
        PushToRoofForce = 6f,
        ResetForwardDuration = 0.25f,
    };

    public static WallRunningSimplyJumpWebSkillModel CreateWallJump(string key) => new()
    {
        Key = key,
        SkillFamily = SkillFamilies.WebZip,
        BreakPriority = 2,
        WebLifetime = 0.4f,
        WebHandleOffset = 1.2f,

        // The shot plays during the rise: before it, he would stop on the wall.
        ZipConfig = ThreadZip.Fly(hasShot: true, speed: 30f) with { WebShootAniamtion = null, JumpAniamtion = Triggers.WebZipShot },
        MinimalYSpeed = 24f,
        MinimalHeightOverTargetPoint = 3f,
    };
}
