using Skyline.Engine.Core.Signals;
using Skyline.Ui.Hud;
using Skyline.Utilities.Coroutines;

namespace Skyline.Guidance.QuickTimeEvents.Steps;

/// <summary>A flash of the screen's edges.</summary>
public sealed record QteShowVignetteStepConfig(VignetteBlinkConfig BlinkConfig) : IQuickTimeEventStepConfiguration;

/// <summary>Flashes the vignette, and completes when the flash is over.</summary>
public sealed class QteShowVignetteStep(QteShowVignetteStepConfig config, SignalBus signalBus)
    : AbstractQteStep<QteShowVignetteStepConfig>(config)
{
    private readonly CoroutineContainer _wait = new();

    protected override void OnStart()
    {
        signalBus.Fire(new ShowVignetteSignal(Config.BlinkConfig));
        _wait.Start(CoroutineExtention.WaitAndStart(Config.BlinkConfig.Duration, CompleteStep));
    }

    protected override void OnStop() => _wait.Stop();
}
