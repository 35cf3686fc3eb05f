using Skyline.Engine.Core.Reactive;

namespace Skyline.Guidance.QuickTimeEvents.Steps;

/// <summary>One step of a quick-time event.</summary>
public interface IQuickTimeEventStep
{
    /// <summary>Raised when the step ends, also in failure.</summary>
    event Action? OnComplete;

    QuickTimeEventStepState State { get; }

    /// <summary>Its weight in the event's progress.</summary>
    float Impact { get; }

    IReadOnlyReactiveProperty<float> Progress { get; }

    void Start();

    void Stop();
}
