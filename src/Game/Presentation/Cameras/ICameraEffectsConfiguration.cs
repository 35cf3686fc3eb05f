using Skyline.Engine.Rendering;
using Skyline.Units.Attributes;

namespace Skyline.Presentation.Cameras;

/// <summary>Settings of the speed lines.</summary>
public interface ICameraEffectsConfiguration
{
    Material AnimeSpeedEffect { get; }

    /// <summary>In run speeds.</summary>
    float BeginEffectRunScale { get; }

    float MaxEffectRunScaleLength { get; }

    UnitAttribute[] AttributesDisableSpeedEffect { get; }
}
