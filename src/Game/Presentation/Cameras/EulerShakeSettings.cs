using Skyline.Engine.Core.Numerics;

namespace Skyline.Presentation.Cameras;

/// <summary>A rotational camera shake; for the player's camera, the scale is an intensity and the curve changes nothing.</summary>
public sealed record EulerShakeSettings
{
    public float Duration { get; init; }

    /// <summary>Degrees.</summary>
    public float Scale { get; init; }

    public Curve RotateCurve { get; init; } = new();
}
