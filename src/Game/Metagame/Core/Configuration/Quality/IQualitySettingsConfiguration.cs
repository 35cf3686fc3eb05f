/*
 * Declares access to the quality switches, the level for a performance score, the settings of a
 * level and the substitute scenes for low quality.
 */
using System.Diagnostics.CodeAnalysis;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;

namespace Skyline.Metagame.Core.Configuration.Quality;

/// <summary>Reads the quality levels and which of them a device gets.</summary>
public interface IQualitySettingsConfiguration
{
    bool IsQualityLevelControlEnabled { get; }

    bool IsForceLowQualityForRAMThresholdEnabled { get; }

    int ForceLowQualityForRamThreshold { get; }

    bool IsLowQualitySceneFallbackEnabled { get; }

    QualityLevel GetQualityLevel(float performanceScore);

    PerformanceSettingsData GetPerformanceSettings(QualityLevel qualityLevel);

    /// <summary>
    /// Returns false, with a null scene, when no substitute is set for the main scene.
    /// </summary>
    bool TryGetLowQualitySceneFallback(SceneId mainSceneId, [NotNullWhen(true)] out SceneId? fallbackSceneId);
}
