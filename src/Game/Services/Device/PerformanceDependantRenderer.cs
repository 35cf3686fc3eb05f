using Skyline.Engine.Core.Injection;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Configuration.Quality;
using Skyline.Metagame.Core.Info;

namespace Skyline.Services.Device;

/// <summary>Disables child renderers whose shader the current quality level excludes.</summary>
public sealed class PerformanceDependantRenderer : Component
{
    private readonly List<Renderer> _dependantRenderers = [];
    private IPerformanceService? _performanceService;

    [Inject]
    public void Construct(IPerformanceService performanceService, IQualitySettingsConfiguration qualitySettingsConfiguration)
    {
        _performanceService = performanceService;
        var dependant = Enum.GetValues<QualityLevel>()
            .SelectMany(level => qualitySettingsConfiguration.GetPerformanceSettings(level).ActiveShaders).ToHashSet();
        Object.CollectInChildren(_dependantRenderers, includeInactive: false);
        _dependantRenderers.RemoveAll(renderer => renderer.Material is null || !dependant.Contains($"{renderer.Material.Shader}"));
        performanceService.OnSettingsUpdated += Apply;
        Apply(performanceService.CurrentPerformanceSettings);
    }

    // An effect that is played while the game shuts down is never injected.
    protected override void OnDestroyed() => _performanceService?.OnSettingsUpdated -= Apply;

    private void Apply(PerformanceSettingsData settings) =>
        _dependantRenderers.ForEach(renderer => renderer.IsVisible = settings.ActiveShaders.Contains($"{renderer.Material.Shader}"));
}
