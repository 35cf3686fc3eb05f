using Skyline.Engine.Core.Signals;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Configuration.Quality;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Services.Device;
using Skyline.Services.Reporting;

namespace Skyline.Services.Scenes;

/// <summary>Loads scenes by id. Low-end devices may get a lighter variant, which is still reported under the requested id.</summary>
public sealed class SceneLoader(
    SceneManager scenes, SignalBus signalBus, IQualitySettingsConfiguration qualitySettingsConfiguration,
    IPerformanceService performanceService)
{
    public async Task Load(SceneId sceneId, bool reloadCurrentScene)
    {
        if (scenes.Current.Name == sceneId.ToString() && !reloadCurrentScene)
        {
            return;
        }

        TechFunnelLogger.WriteEventOnes("LoadScene.Begin");
        await scenes.LoadAsync(ChooseScene(sceneId).ToString());
        TechFunnelLogger.WriteEventOnes("LoadScene.End");
        signalBus.Fire(new SceneLoadedSignal(sceneId.ToString()));
    }

    private SceneId ChooseScene(SceneId sceneId) =>
        qualitySettingsConfiguration.IsLowQualitySceneFallbackEnabled
        && performanceService.CurrentQualityLevel == QualityLevel.Low
        && qualitySettingsConfiguration.TryGetLowQualitySceneFallback(sceneId, out var fallback)
            ? fallback
            : sceneId;
}
