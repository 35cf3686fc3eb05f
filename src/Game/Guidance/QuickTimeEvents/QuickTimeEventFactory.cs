using Skyline.Guidance.QuickTimeEvents.Steps;

namespace Skyline.Guidance.QuickTimeEvents;

/// <inheritdoc cref="IQuickTimeEventFactory"/>
public sealed class QuickTimeEventFactory(IQuickTimeEventStepsFactory stepsFactory) : IQuickTimeEventFactory
{
    public IQuickTimeEvent Create(IQuickTimeEventConfiguration configuration) =>
        new QuickTimeEvent([.. configuration.Sequence.Select(stepsFactory.Build).OfType<IQuickTimeEventStep>()]);
}
