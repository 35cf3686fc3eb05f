using Skyline.Guidance.QuickTimeEvents.Steps;

namespace Skyline.Guidance.QuickTimeEvents;

/// <inheritdoc cref="IQuickTimeEventConfiguration"/>
public sealed record QuickTimeEventConfiguration(params IReadOnlyList<IQuickTimeEventStepConfiguration> Sequence)
    : IQuickTimeEventConfiguration;
