using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;

namespace Skyline.Metagame.Core.Configuration.Quality;

/// <summary>The quality levels and how a device gets its own.</summary>
public sealed class QualitySettingsConfig
{
    /// <summary>The game chooses the level from the device's performance; off gives every device the medium one.</summary>
    public bool IsQualityLevelControlEnabled { get; set; }

    /// <summary>The scores above which the next level begins, in rising order.</summary>
    public List<int> PerformanceScoreThresholds { get; set; } = [30, 100];

    public required List<PerformanceSettingsConfig> PerformanceSettingsSet { get; set; }

    public bool IsForceLowQualityForRAMThresholdEnabled { get; set; }

    /// <summary>Devices with less memory than this many megabytes get the low level.</summary>
    public int ForceLowQualityForRAMThreshold { get; set; }

    public required List<SceneFallbackConfig> SceneFallbackConfigSet { get; set; }

    public bool IsLowQualitySceneFallbackEnabled { get; set; }

    public PerformanceSettingsConfig GetPerformanceSettingsConfig(QualityLevel qualityLevel) =>
        PerformanceSettingsSet.GetSingle(settings => settings.QualityLevel == qualityLevel, "with quality level", qualityLevel);

    /// <summary>The scene that stands in for another one at low quality.</summary>
    public sealed class SceneFallbackConfig
    {
        public SceneId? MainSceneId { get; set; }

        public SceneId? FallbackSceneId { get; set; }
    }
}
