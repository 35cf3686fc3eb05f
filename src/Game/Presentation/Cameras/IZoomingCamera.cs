namespace Skyline.Presentation.Cameras;

/// <summary>A camera that can come closer for a moment.</summary>
public interface IZoomingCamera
{
    /// <summary>How many metres nearer the picture looks.</summary>
    float Zoom { get; set; }
}
