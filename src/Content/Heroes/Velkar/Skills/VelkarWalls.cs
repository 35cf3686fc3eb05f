using Skyline.Content.Controls;
using Skyline.Skills.Traversal.Walls;

namespace Skyline.Content.Heroes.Velkar.Skills;

/// <summary>Velkar pulls himself up walls on two strands.</summary>
public static class VelkarWalls
{
    public static WallRunningWebJumpSkillModel MakeRoofJump() => new()
    {
        Key = "Velkar",
        SkillFamily = SkillFamilies.WebZip,
        BreakPriority = 2,
        WebLifetime = 0.4f,
        WebHandleOffset = 1.2f,
        ZipConfig = VelkarZip.Fly(hasShot: false, speed: 30f),
        MinimalYSpeed = 8f,
        MinimalHeightOverRoof = 2.5f,
        PushToRoofForce = 6f,
        ResetForwardDuration = 0.25f,
    };

    public static WallRunningSimplyJumpWebSkillModel MakeWallJump() => new()
    {
        Key = "Velkar",
        SkillFamily = SkillFamilies.WebZip,
        BreakPriority = 2,
        WebLifetime = 0.4f,
        WebHandleOffset = 1.2f,
        ZipConfig = VelkarZip.Fly(hasShot: true, speed: 30f),
        MinimalYSpeed = 24f,
        MinimalHeightOverTargetPoint = 3f,
    };
}
