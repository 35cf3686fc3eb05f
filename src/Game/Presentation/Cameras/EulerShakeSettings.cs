using Skyline.Engine.Numerics;

namespace Skyline.Presentation.Cameras;

/// <summary>A turning shake of the camera.</summary>
public sealed record EulerShakeSettings
{
    public float Duration { get; init; }

    /// <summary>Degrees.</summary>
    public float Scale { get; init; }

    public Curve RotateCurve { get; init; } = new();
}
