using Skyline.Engine.Core.Numerics;

namespace Skyline.Presentation.Cameras;

/// <summary>A zoom of the camera.</summary>
public sealed record ZoomSettings
{
    public float Duration { get; init; }

    public float Zoom { get; init; }

    /// <summary>Changes nothing: no camera of the game can zoom to the player alone.</summary>
    public bool PlayerInFocus { get; init; }

    public Curve ZoomCurve { get; init; } = new();
}
