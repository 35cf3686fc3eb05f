namespace Skyline.Engine.Animation;

/// <summary>How pose evaluation is throttled. Events and root motion are never culled.</summary>
public enum AnimatorCulling
{
    /// <summary>Evaluated in every frame in which it is rendered.</summary>
    Never = 0,

    /// <summary>Evaluated less often at a distance.</summary>
    WhenFar = 2,
}
