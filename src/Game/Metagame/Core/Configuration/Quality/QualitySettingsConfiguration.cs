/*
 * Answers from the quality section of the configuration, read anew at each access. A caller gets a
 * level from GetQualityLevel and passes it to GetPerformanceSettings. The switches and the memory
 * threshold are only reported, and the other methods do not take them into account.
 */
using System.Diagnostics.CodeAnalysis;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;

namespace Skyline.Metagame.Core.Configuration.Quality;

/// <inheritdoc cref="IQualitySettingsConfiguration"/>
public sealed class QualitySettingsConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationView(gameConfigProvider), IQualitySettingsConfiguration
{
    public bool IsQualityLevelControlEnabled => Quality.IsQualityLevelControlEnabled;

    public bool IsForceLowQualityForRAMThresholdEnabled => Quality.IsForceLowQualityForRAMThresholdEnabled;

    public int ForceLowQualityForRamThreshold => Quality.ForceLowQualityForRAMThreshold;

    public bool IsLowQualitySceneFallbackEnabled => Quality.IsLowQualitySceneFallbackEnabled;

    private QualitySettingsConfig Quality => Config.QualitySettings;

    public QualityLevel GetQualityLevel(float performanceScore)
    {
        // Counting stops at the first threshold not passed, so the list must rise. The comparison
        // is strict: with 30 and 100, a score of 30 passes none, 31 passes one and 150 passes two.
        var passed = Quality.PerformanceScoreThresholds.TakeWhile(threshold => threshold < performanceScore).Count();
        // The count is used directly as the enum's number, and the cap keeps additional thresholds
        // from going beyond High.
        return (QualityLevel)Math.Min(passed, (int)QualityLevel.High);
    }

    /// <summary>
    /// A setting added to PerformanceSettingsConfig reaches callers only when it is copied here as
    /// well.
    /// </summary>
    public PerformanceSettingsData GetPerformanceSettings(QualityLevel qualityLevel)
    {
        var settings = Quality.GetPerformanceSettingsConfig(qualityLevel);
        return new PerformanceSettingsData(settings.ActiveShaders)
        {
            UIFramerate = settings.UIFramerate,
            BattleFramerate = settings.BattleFramerate,
            UnitsOutline = settings.UnitsOutline,
            EngineQualityLevel = settings.EngineQualityLevel,
            ResolutionScale = settings.ResolutionScale,
            LodBias = settings.LodBias,
        };
    }

    public bool TryGetLowQualitySceneFallback(SceneId mainSceneId, [NotNullWhen(true)] out SceneId? fallbackSceneId)
    {
        // A missing entry and an entry without a fallback scene both give null, and so false.
        fallbackSceneId = Quality.SceneFallbackConfigSet.Find(fallback => fallback.MainSceneId == mainSceneId)?.FallbackSceneId;
        return fallbackSceneId is not null;
    }
}
