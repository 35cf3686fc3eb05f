using Skyline.Engine.Core.Numerics;

namespace Skyline.Presentation.Cameras;

/// <summary>A zoom of the camera.</summary>
public sealed record ZoomSettings
{
    public float Duration { get; init; }

    public float Zoom { get; init; }

    /// <summary>In the side view: leaves the enemies out of the picture for that long.</summary>
    public bool PlayerInFocus { get; init; }

    public Curve ZoomCurve { get; init; } = new();
}
