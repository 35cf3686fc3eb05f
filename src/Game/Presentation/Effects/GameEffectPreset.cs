using Skyline.Presentation.Cameras;
using Skyline.Utilities.Haptics;

namespace Skyline.Presentation.Effects;

/// <summary>The camera, time scale and haptic feedback of an impactful moment.</summary>
public sealed record GameEffectPreset
{
    public bool Zoom { get; init; }

    public ZoomSettings ZoomConfig { get; init; } = new();

    public bool SlowMotion { get; init; }

    public SlowMotionSettings SlowMotionConfig { get; init; } = new();

    public bool Shake { get; init; }

    public float ShakeIntence { get; init; }

    public HapticEffectPreset? HapticEffectPreset { get; init; }
}
