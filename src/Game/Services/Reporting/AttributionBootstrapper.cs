using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;

namespace Skyline.Services.Reporting;

/// <summary>Starts the attribution service as soon as the game's objects are made.</summary>
public sealed class AttributionBootstrapper(AttributionEventsConfig config) : Component
{
    private IAttributionSdk _sdk = null!;
    private ICrashReporter _crashReporter = null!;

    [Inject]
    public void Construct(IAttributionSdk sdk, ICrashReporter crashReporter)
    {
        _sdk = sdk;
        _crashReporter = crashReporter;
    }

    protected override void OnCreated()
    {
        TechFunnelLogger.WriteEvent("AttributionService.Begin");
        AttributionAnalytics.Initialize(config, _sdk, _crashReporter);
        TechFunnelLogger.WriteEvent("AttributionService.End");
    }
}
