namespace Skyline.Engine.Animation;

/// <summary>How much of the body a motion moves.</summary>
public enum BodyPart
{
    Whole,

    /// <summary>The arms, the head and most of the chest, while the legs go on with what they do.</summary>
    Upper,
}
