using Skyline.Engine.Drawing;
using Skyline.Units.Attributes;

namespace Skyline.Presentation.Cameras;

/// <summary>The lines that fly past a fast hero.</summary>
public interface ICameraEffectsConfiguration
{
    Material AnimeSpeedEffect { get; }

    /// <summary>In run speeds.</summary>
    float BeginEffectRunScale { get; }

    float MaxEffectRunScaleLength { get; }

    UnitAttribute[] AttributesDisableSpeedEffect { get; }
}
