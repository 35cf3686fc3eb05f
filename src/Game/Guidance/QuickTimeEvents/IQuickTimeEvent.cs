using Skyline.Engine.Core.Reactive;

namespace Skyline.Guidance.QuickTimeEvents;

/// <summary>A short input challenge inside a cinematic. It is played once.</summary>
public interface IQuickTimeEvent : IDisposable
{
    event Action? OnComplete;

    event Action? OnFailed;

    /// <summary>Follows the steps a frame late. Passes 1 when a parallel group is among them.</summary>
    IReadOnlyReactiveProperty<float> Progress { get; }

    void Start();

    /// <summary>Raises neither event.</summary>
    void Stop();
}
