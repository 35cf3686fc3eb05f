namespace Skyline.Engine.Animation;

/// <summary>Which bones a motion affects.</summary>
public enum BodyMask
{
    Whole,

    /// <summary>Arms, head and most of the chest; the legs keep their motion.</summary>
    Upper,
}
