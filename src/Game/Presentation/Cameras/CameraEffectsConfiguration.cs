using Skyline.Configuration;
using Skyline.Engine.Rendering;
using Skyline.Units.Attributes;

namespace Skyline.Presentation.Cameras;

/// <inheritdoc cref="ICameraEffectsConfiguration"/>
public sealed class CameraEffectsConfiguration(IConfigProviderService configProviderService) : ICameraEffectsConfiguration
{
    private readonly CameraEffectsConfig _config = configProviderService.Get<CameraEffectsConfig>()
        ?? throw new InvalidOperationException($"Can't find the {nameof(CameraEffectsConfig)}.");

    public Material AnimeSpeedEffect => _config.AnimeSpeedEffect;

    public float BeginEffectRunScale => _config.BeginEffectRunScale;

    public float MaxEffectRunScaleLength => _config.MaxEffectRunScaleLength;

    public UnitAttribute[] AttributesDisableSpeedEffect => _config.SpeedEffectDisableAttributes;
}
