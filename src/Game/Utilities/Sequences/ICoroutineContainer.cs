using System.Collections;

namespace Skyline.Utilities.Sequences;

/// <summary>Runs sequences one after another.</summary>
public interface ICoroutineContainer
{
    /// <summary>A run has worked through the whole queue.</summary>
    event Action? OnComplete;

    /// <summary>A run was ended before its time.</summary>
    event Action? OnStop;

    bool IsPlaying { get; }

    /// <summary>Ends whatever runs or waits here, and runs this sequence alone.</summary>
    void Start(IEnumerator routine);

    /// <summary>Queues a sequence without starting anything.</summary>
    void Add(IEnumerator routine);

    /// <summary>Runs the queue; false if it is running already.</summary>
    bool TryStart();

    /// <summary>Queues a sequence and makes sure that the queue runs.</summary>
    void AppendAndStart(IEnumerator routine);

    /// <summary>Ends the run and empties the queue.</summary>
    void Stop();
}
