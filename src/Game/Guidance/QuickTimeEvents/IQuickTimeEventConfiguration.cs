using Skyline.Guidance.QuickTimeEvents.Steps;

namespace Skyline.Guidance.QuickTimeEvents;

/// <summary>The steps of a quick-time event, in order.</summary>
public interface IQuickTimeEventConfiguration
{
    IReadOnlyList<IQuickTimeEventStepConfiguration> Sequence { get; }
}
