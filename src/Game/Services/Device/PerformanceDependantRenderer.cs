using Skyline.Engine.Composition;
using Skyline.Engine.Drawing;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Configuration.Quality;
using Skyline.Metagame.Core.Info;

namespace Skyline.Services.Device;

/// <summary>Disables child renderers whose shader the current quality level excludes.</summary>
public sealed class PerformanceDependantRenderer : Component
{
    private readonly List<Renderer> _dependantRenderers = [];
    private IPerformanceService _performanceService = null!;

    [Inject]
    public void Construct(IPerformanceService performanceService, IQualitySettingsConfiguration qualitySettingsConfiguration)
    {
        _performanceService = performanceService;
        var dependant = Enum.GetValues<QualityLevel>()
            .SelectMany(level => qualitySettingsConfiguration.GetPerformanceSettings(level).ActiveShaders).ToHashSet();
        Object.CollectBelow(_dependantRenderers, includeInactive: false);
        _dependantRenderers.RemoveAll(renderer => renderer.Material is null || !dependant.Contains($"{renderer.Material.Surface}"));
        performanceService.OnSettingsUpdated += Apply;
        Apply(performanceService.CurrentPerformanceSettings);
    }

    protected override void OnDestroyed() => _performanceService.OnSettingsUpdated -= Apply;

    private void Apply(PerformanceSettingsData settings) =>
        _dependantRenderers.ForEach(renderer => renderer.IsVisible = settings.ActiveShaders.Contains($"{renderer.Material.Surface}"));
}
