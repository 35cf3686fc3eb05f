using static Skyline.Engine.Animation.HumanBone;

namespace Skyline.Engine.Animation;

/// <summary>What is known of a human bone by its number alone.</summary>
public static class HumanBones
{
    private const int ArmLength = RightShoulder - LeftShoulder;
    private const int LegLength = RightUpperLeg - LeftUpperLeg;

    /// <summary>The same bone of the other side; a bone in the middle is its own.</summary>
    public static HumanBone Mirrored(this HumanBone bone) => bone switch
    {
        >= LeftShoulder and < RightShoulder => bone + ArmLength,
        >= RightShoulder and < LeftUpperLeg => bone - ArmLength,
        >= LeftUpperLeg and < RightUpperLeg => bone + LegLength,
        >= RightUpperLeg => bone - LegLength,
        _ => bone,
    };
}
