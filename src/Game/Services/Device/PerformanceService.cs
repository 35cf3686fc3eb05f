using Skyline.App.Startup;
using Skyline.Engine.Drawing;
using Skyline.Metagame.Core.Configuration.Quality;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Core.Services;

namespace Skyline.Services.Device;

/// <inheritdoc cref="IPerformanceService"/>
public sealed class PerformanceService(
    IQualitySettingsService qualitySettingsService, IQualitySettingsConfiguration qualitySettingsConfiguration,
    DeviceFigures device, DrawLists drawing)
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
        drawing.Quality.Preset = DrawPreset.All[Math.Clamp(performanceSettings.EngineQualityLevel, 0, DrawPreset.All.Count - 1)];
        ApplyFrameRate();
        if (performanceSettings.ResolutionScale > 0f)
        {
            drawing.Quality.ResolutionScale = performanceSettings.ResolutionScale;
        }

        drawing.Quality.DetailBias = performanceSettings.LodBias;
        drawing.Quality.HasOutlines = performanceSettings.UnitsOutline;
        OnSettingsUpdated?.Invoke(performanceSettings);
    }

    private void Apply(QualityLevel qualityLevel) =>
        SetPerformanceSettings(qualitySettingsConfiguration.GetPerformanceSettings(qualityLevel));

    private void ApplyFrameRate() => drawing.Quality.FrameRate =
        (int)(_isBattleStarted ? CurrentPerformanceSettings.BattleFramerate : CurrentPerformanceSettings.UIFramerate);
}
