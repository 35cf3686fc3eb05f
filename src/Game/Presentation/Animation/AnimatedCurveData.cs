using Skyline.Engine.Core.Numerics;

namespace Skyline.Presentation.Animation;

/// <summary>A curve over 0..1 and the height of its 1.</summary>
public sealed record AnimatedCurveData
{
    public Curve Curve { get; init; } = new();

    public float ValueScaler { get; init; }
}
