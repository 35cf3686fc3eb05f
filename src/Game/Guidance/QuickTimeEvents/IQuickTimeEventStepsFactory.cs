using Skyline.Guidance.QuickTimeEvents.Steps;

namespace Skyline.Guidance.QuickTimeEvents;

/// <summary>Makes the step that belongs to a configuration.</summary>
public interface IQuickTimeEventStepsFactory
{
    /// <summary>Logs an error and returns null for an unknown configuration.</summary>
    IQuickTimeEventStep? Build(IQuickTimeEventStepConfiguration config);
}
