namespace Skyline.Engine.Animation;

/// <summary>
/// The bones that every character has, parents first. A bone's number is its index in each <see cref="Skeleton"/>.
/// Left and right are the character's own: it faces +z and has its right hand at +x.
/// </summary>
public enum HumanBone
{
    Hips,
    Spine,
    Chest,
    Neck,
    Head,

    LeftShoulder,
    LeftUpperArm,
    LeftLowerArm,
    LeftHand,
    LeftThumb,
    LeftIndex,
    LeftIndexTip,
    LeftFingers,
    LeftFingersTip,

    RightShoulder,
    RightUpperArm,
    RightLowerArm,
    RightHand,
    RightThumb,
    RightIndex,
    RightIndexTip,
    RightFingers,
    RightFingersTip,

    LeftUpperLeg,
    LeftLowerLeg,
    LeftFoot,
    LeftToes,

    RightUpperLeg,
    RightLowerLeg,
    RightFoot,
    RightToes,
}
