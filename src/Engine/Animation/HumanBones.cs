using static Skyline.Engine.Animation.HumanBone;

namespace Skyline.Engine.Animation;

/// <summary>Helpers for <see cref="HumanBone"/>.</summary>
public static class HumanBones
{
    private const int ArmLength = RightShoulder - LeftShoulder;
    private const int LegLength = RightUpperLeg - LeftUpperLeg;

    /// <summary>The matching bone of the other side; centre bones map to themselves.</summary>
    public static HumanBone Mirrored(this HumanBone bone) => bone switch
    {
        >= LeftShoulder and < RightShoulder => bone + ArmLength,
        >= RightShoulder and < LeftUpperLeg => bone - ArmLength,
        >= LeftUpperLeg and < RightUpperLeg => bone + LegLength,
        >= RightUpperLeg => bone - LegLength,
        _ => bone,
    };
}
