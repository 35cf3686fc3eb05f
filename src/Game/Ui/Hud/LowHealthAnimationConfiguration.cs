using Skyline.Engine.Core.Numerics;

namespace Skyline.Ui.Hud;

/// <summary>How a health bar blinks while little is left.</summary>
public sealed record LowHealthAnimationConfiguration
{
    public bool IsActive { get; init; }

    /// <summary>It blinks at this fill and below.</summary>
    public float HealthCondition { get; init; }

    /// <summary>Seconds per blink cycle.</summary>
    public float BlinkDuration { get; init; }

    public required Gradient ColorLoop { get; init; }
}
