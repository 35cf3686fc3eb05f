namespace Skyline.Presentation.Cameras;

/// <summary>A camera that can come closer for a moment.</summary>
public interface IZoomingCamera
{
    /// <summary>Metres that it comes closer.</summary>
    float Zoom { get; set; }

    /// <summary>Whether it meanwhile looks at the player alone.</summary>
    bool ZoomToPlayer { get; set; }
}
