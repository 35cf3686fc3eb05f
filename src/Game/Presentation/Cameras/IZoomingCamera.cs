namespace Skyline.Presentation.Cameras;

/// <summary>A camera that can come closer for a moment.</summary>
public interface IZoomingCamera
{
    /// <summary>The apparent zoom in metres.</summary>
    float Zoom { get; set; }
}
