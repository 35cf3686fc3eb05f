using Skyline.Presentation.Cameras;

namespace Skyline.Combat.Handlers;

/// <summary>Hit feedback: vibration, camera shake, zoom and slow motion.</summary>
public sealed class ImpactEffectsSettings
{
    public HapticEffectSettings HapticEffectSettings { get; init; } = new();

    public ZoomSettings HitZoomEffect { get; init; } = new();

    public EulerShakeSettings HitShakeEffect { get; init; } = new();

    public SlowMotionSettings EnemyDeadSlowMotionSettings { get; init; } = new();

    /// <summary>If false, only the last kill of a fight gets slow motion.</summary>
    public bool SlowMotionOnEachKill { get; init; }

    /// <summary>The slow motion for a kill; null if it gets none.</summary>
    /// <param name="enemies">How many were alive before it.</param>
    public SlowMotionSettings? ForKill(int enemies) => SlowMotionOnEachKill || enemies <= 1 ? EnemyDeadSlowMotionSettings : null;
}
