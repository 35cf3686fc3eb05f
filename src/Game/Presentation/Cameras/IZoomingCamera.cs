namespace Skyline.Presentation.Cameras;

/// <summary>A camera that can come closer for a moment.</summary>
public interface IZoomingCamera
{
    /// <summary>The apparent zoom in metres.</summary>
    float Zoom { get; set; }

    /// <summary>Leaves the enemies out of the picture while it zooms. A camera that never minds them needs no switch.</summary>
    bool ZoomToPlayer { get => true; set { } }
}
