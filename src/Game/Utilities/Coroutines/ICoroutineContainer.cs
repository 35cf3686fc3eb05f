using System.Collections;

namespace Skyline.Utilities.Coroutines;

/// <summary>Runs coroutines one after another.</summary>
public interface ICoroutineContainer
{
    /// <summary>Raised when the queue has run to its end.</summary>
    event Action? OnComplete;

    /// <summary>Raised when a run is stopped early.</summary>
    event Action? OnStop;

    bool IsPlaying { get; }

    /// <summary>Stops everything running or queued and runs this coroutine alone.</summary>
    void Start(IEnumerator routine);

    /// <summary>Queues a coroutine without starting the queue.</summary>
    void Add(IEnumerator routine);

    /// <summary>Runs the queue; false if it is running already.</summary>
    bool TryStart();

    /// <summary>Queues a coroutine and starts the queue if it is idle.</summary>
    void AppendAndStart(IEnumerator routine);

    /// <summary>Ends the run and empties the queue.</summary>
    void Stop();
}
