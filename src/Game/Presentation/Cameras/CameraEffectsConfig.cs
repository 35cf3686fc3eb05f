using Skyline.Engine.Rendering;
using Skyline.Units.Attributes;

namespace Skyline.Presentation.Cameras;

/// <summary>Thresholds and material of the speed lines.</summary>
public sealed class CameraEffectsConfig
{
    public required Material AnimeSpeedEffect { get; init; }

    /// <summary>The lines begin at so many times the run speed.</summary>
    public float BeginEffectRunScale { get; init; } = 2f;

    /// <summary>They are at their strongest when the hero is faster still by so many run speeds.</summary>
    public float MaxEffectRunScaleLength { get; init; } = 1.5f;

    /// <summary>A unit with one of these shows none.</summary>
    public UnitAttribute[] SpeedEffectDisableAttributes { get; init; } = [];
}
