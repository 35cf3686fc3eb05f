namespace Skyline.Engine.Animation;

/// <summary>The limbs that support IK.</summary>
public enum Limb
{
    LeftFoot,
    RightFoot,
    LeftHand,
    RightHand,
}
