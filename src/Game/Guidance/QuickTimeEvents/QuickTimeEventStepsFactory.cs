using Skyline.Engine.Core.Signals;
using Skyline.Guidance.QuickTimeEvents.Steps;
using Skyline.Ui.Framework.Windows;
using Skyline.Utilities.Diagnostics;

namespace Skyline.Guidance.QuickTimeEvents;

/// <inheritdoc cref="IQuickTimeEventStepsFactory"/>
public sealed class QuickTimeEventStepsFactory(IPopupProvider popupProvider, SignalBus signalBus) : IQuickTimeEventStepsFactory
{
    public IQuickTimeEventStep? Build(IQuickTimeEventStepConfiguration config) => config switch
    {
        QteButtonStepConfiguration tap => new QteButtonStep(tap, popupProvider),
        QteHoldButtonStepConfiguration hold => new QteHoldButtonStep(hold, popupProvider),
        QteParallelStepsConfiguration group => new QteParallelSteps(group, this),
        QteShowVignetteStepConfig blink => new QteShowVignetteStep(blink, signalBus),
        QteWaitStepConfiguration wait => new QteWaitStep(wait),
        _ => NotFound(config),
    };

    private static IQuickTimeEventStep? NotFound(IQuickTimeEventStepConfiguration config)
    {
        DevLogs.LogError($"Step for {config.GetType().Name} not found");
        return null;
    }
}
