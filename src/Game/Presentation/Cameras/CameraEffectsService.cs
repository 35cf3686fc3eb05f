using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Utilities;

namespace Skyline.Presentation.Cameras;

/// <inheritdoc cref="ICameraEffectsService"/>
public sealed class CameraEffectsService(
    ICameraEffectsConfiguration configuration, IGameFeaturesConfiguration gameFeaturesConfiguration)
    : ICameraEffectsService, INeedInitialize
{
    private const string SpeedEffectPowerKey = "_SpeedLinesRemap";
    private const float NoLines = 1f;
    private const float MostLines = 0.8f;
    internal const float SmallestChange = 0.01f;

    private readonly Material _speedEffectMaterial = configuration.AnimeSpeedEffect;
    private float _animeSpeedEffectPower;

    public event Action<bool>? OnEnabledStateChanged;

    public float AnimeSpeedEffectPower
    {
        get => _animeSpeedEffectPower;
        set
        {
            value = gameFeaturesConfiguration.IsCameraSpeedEffectEnabled ? value : 0f;
            if (MathF.Abs(value - _animeSpeedEffectPower) >= SmallestChange)
            {
                Apply(Math.Clamp(value, 0f, 1f));
            }
        }
    }

    public void Initialize()
    {
        Apply(0f);
        OnEnabledStateChanged?.Invoke(gameFeaturesConfiguration.IsCameraSpeedEffectEnabled);
    }

    private void Apply(float power)
    {
        _animeSpeedEffectPower = power;
        _speedEffectMaterial.Values.Set(SpeedEffectPowerKey, Maths.Lerp(NoLines, MostLines, power));
    }
}
