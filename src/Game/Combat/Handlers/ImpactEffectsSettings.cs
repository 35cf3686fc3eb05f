using Skyline.Presentation.Cameras;

namespace Skyline.Combat.Handlers;

/// <summary>How hits feel: vibrations, and what the camera and the time do.</summary>
public sealed class ImpactEffectsSettings
{
    public HapticEffectSettings HapticEffectSettings { get; init; } = new();

    public ZoomSettings HitZoomEffect { get; init; } = new();

    public EulerShakeSettings HitShakeEffect { get; init; } = new();

    public SlowMotionSettings EnemyDeadSlowMotionSettings { get; init; } = new();

    /// <summary>Else only the last enemy of a fight dies slowly.</summary>
    public bool SlowMotionOnEachKill { get; init; }
}
