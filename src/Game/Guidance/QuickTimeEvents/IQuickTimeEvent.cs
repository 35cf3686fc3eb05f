using Skyline.Engine.Core.Reactive;

namespace Skyline.Guidance.QuickTimeEvents;

/// <summary>A short input challenge inside a cinematic. It is played once.</summary>
public interface IQuickTimeEvent : IDisposable
{
    event Action? OnComplete;

    event Action? OnFailed;

    /// <summary>Follows the steps a frame late. It exceeds 1 if steps run in parallel.</summary>
    IReadOnlyReactiveProperty<float> Progress { get; }

    void Start();

    /// <summary>Raises neither event.</summary>
    void Stop();
}
