/*
 * Maps a performance score to a quality level, and a level or scene to its settings. Each test
 * wraps a JSON text of its own in a new configuration, so no state is shared between them.
 */
using Skyline.Metagame.Core.Configuration;
using Skyline.Metagame.Core.Configuration.Quality;
using Skyline.Metagame.Core.Info;

namespace Skyline.Tests.Metagame.Core.Configuration;

public class QualityTests
{
    /// <summary>
    /// Thresholds are passed in order and strictly: 30 stays Low, 30.5 passes one. Passing stops at
    /// the first threshold not exceeded, so 30 against [50, 20] is Low although it is above 20.
    /// Three passed thresholds still give High, the top level, and NaN passes none because its
    /// comparisons are false.
    /// </summary>
    [Theory]
    [InlineData("[30, 100]", 30f, QualityLevel.Low)]
    [InlineData("[30, 100]", 30.5f, QualityLevel.Medium)]
    [InlineData("[30, 100]", 100f, QualityLevel.Medium)]
    [InlineData("[30, 100]", 100.01f, QualityLevel.High)]
    [InlineData("[10, 20, 30]", 50f, QualityLevel.High)]
    [InlineData("[50, 20]", 30f, QualityLevel.Low)]
    [InlineData("[30, 100]", float.NaN, QualityLevel.Low)]
    [InlineData("[]", 500f, QualityLevel.Low)]
    public void A_score_above_a_threshold_gets_the_next_level(string thresholds, float score, QualityLevel level)
    {
        var quality = new QualitySettingsConfiguration(
            new Configured($$"""{ "QualitySettings": { "PerformanceScoreThresholds": {{thresholds}} } }"""));

        Assert.Equal(level, quality.GetQualityLevel(score));
    }

    [Fact]
    public void Levels_have_settings_and_scenes_may_have_a_lighter_one()
    {
        var quality = new QualitySettingsConfiguration(new Configured(
            """
            {
              "QualitySettings": {
                "PerformanceSettingsSet": [{ "QualityLevel": 1, "BattleFramerate": 45, "ActiveShaders": ["Glow", "Glow"], "LodBias": 1.5 }],
                "SceneFallbackConfigSet": [{ "MainSceneId": "City", "FallbackSceneId": "CityLow" }, { "MainSceneId": "Pier" }]
              }
            }
            """));

        var settings = quality.GetPerformanceSettings(QualityLevel.Medium);

        // The number 45 is read as Framerate.Medium, and the shader named twice is kept once.
        Assert.Equal((Framerate.Medium, 1.5f), (settings.BattleFramerate, settings.LodBias));
        Assert.Equal(["Glow"], settings.ActiveShaders);
        Assert.Equal(
            "Can't find PerformanceSettingsConfig with quality level High",
            Assert.Throws<ConfigurationException>(() => quality.GetPerformanceSettings(QualityLevel.High)).Message);
        Assert.True(quality.TryGetLowQualitySceneFallback(new("City"), out var fallback));
        Assert.Equal("CityLow", fallback);
        // Pier has an entry but no FallbackSceneId, which counts the same as having no fallback.
        Assert.False(quality.TryGetLowQualitySceneFallback(new("Pier"), out fallback));
        Assert.Null(fallback);
    }
}
