namespace Skyline.Engine.Animation;

/// <summary>The limbs that can be led to a goal.</summary>
public enum Limb
{
    LeftFoot,
    RightFoot,
    LeftHand,
    RightHand,
}
