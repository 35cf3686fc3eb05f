using Skyline.Engine.Core.Injection;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Info;

namespace Skyline.Services.Device;

/// <summary>Switches its object's highlight off at quality levels that draw no outlines.</summary>
public sealed class PerformanceDependantOutline : Component
{
    private IPerformanceService? _performanceService;

    /// <summary>Defaults to the highlight on the same object.</summary>
    public Highlight? Outline { get; set; }

    [Inject]
    public void Construct(IPerformanceService performanceService)
    {
        _performanceService = performanceService;
        Outline ??= Object.Get<Highlight>();
        performanceService.OnSettingsUpdated += Apply;
        Apply(performanceService.CurrentPerformanceSettings);
    }

    protected override void OnDestroyed() => _performanceService?.OnSettingsUpdated -= Apply;

    private void Apply(PerformanceSettingsData settings) => Outline?.IsEnabled = settings.UnitsOutline;
}
