using Skyline.Engine.Core.Numerics;

namespace Skyline.Presentation.Cameras;

/// <summary>Time that runs slower for a moment.</summary>
public sealed record SlowMotionSettings
{
    /// <summary>Seconds, not stretched by the slow motion itself.</summary>
    public float Duration { get; init; }

    /// <summary>The time scale over 0..1 of the duration.</summary>
    public Curve ScaleCurve { get; init; } = new();
}
