namespace Skyline.Engine.Animation;

/// <summary>How much care is given to a body that is hardly seen. Its events and its way through the world go on in any case.</summary>
public enum AnimatorCulling
{
    /// <summary>It is posed anew in every frame that shows it.</summary>
    Never = 0,

    /// <summary>Far away it is posed less often.</summary>
    WhenFar = 2,
}
