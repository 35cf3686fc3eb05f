using Skyline.Utilities.Coroutines;

namespace Skyline.Guidance.QuickTimeEvents.Steps;

/// <summary>A pause, in game seconds.</summary>
public sealed record QteWaitStepConfiguration(float Duration) : IQuickTimeEventStepConfiguration;

/// <summary>Completes after a while.</summary>
public sealed class QteWaitStep(QteWaitStepConfiguration config) : AbstractQteStep<QteWaitStepConfiguration>(config)
{
    private readonly CoroutineContainer _wait = new();

    protected override void OnStart() => _wait.Start(CoroutineExtention.WaitAndStart(Config.Duration, CompleteStep));

    protected override void OnStop() => _wait.Stop();
}
