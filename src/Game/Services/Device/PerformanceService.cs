using Skyline.Engine.Rendering;
using Skyline.Metagame.Core.Configuration.Quality;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Core.Services;
using Skyline.Utilities;

namespace Skyline.Services.Device;

/// <inheritdoc cref="IPerformanceService"/>
public sealed class PerformanceService(
    IQualitySettingsService qualitySettingsService, IQualitySettingsConfiguration qualitySettingsConfiguration,
    DeviceSpecs device, RenderScene drawing)
    : IPerformanceService, INeedInitialize
{
    private bool _isBattleStarted;

    public event Action<PerformanceSettingsData>? OnSettingsUpdated;

    public QualityLevel CurrentQualityLevel => qualitySettingsService.GetQualityLevel(device.PerformanceScore, device.SystemMemory);

    public PerformanceSettingsData CurrentPerformanceSettings { get; private set; } = null!;

    public void Initialize() => Apply(CurrentQualityLevel);

    public void SetIsBattleStarted(bool isBattleStarted)
    {
        _isBattleStarted = isBattleStarted;
        ApplyFrameRate();
    }

    public void SetQualityLevel(QualityLevel qualityLevel)
    {
        qualitySettingsService.SetQualityLevel(qualityLevel);
        Apply(qualityLevel);
    }

    public void SetPerformanceSettings(PerformanceSettingsData performanceSettings)
    {
        CurrentPerformanceSettings = performanceSettings;
        drawing.Quality.Preset = RenderPreset.All[Math.Clamp(performanceSettings.EngineQualityLevel, 0, RenderPreset.All.Count - 1)];
        ApplyFrameRate();
        if (performanceSettings.ResolutionScale > 0f)
        {
            drawing.Quality.ResolutionScale = performanceSettings.ResolutionScale;
        }

        drawing.Quality.LodBias = performanceSettings.LodBias;
        drawing.Quality.HasOutlines = performanceSettings.UnitsOutline;
        OnSettingsUpdated?.Invoke(performanceSettings);
    }

    private void Apply(QualityLevel qualityLevel) =>
        SetPerformanceSettings(qualitySettingsConfiguration.GetPerformanceSettings(qualityLevel));

    private void ApplyFrameRate() => drawing.Quality.FrameRateLimit =
        (int)(_isBattleStarted ? CurrentPerformanceSettings.BattleFramerate : CurrentPerformanceSettings.UIFramerate);
}
