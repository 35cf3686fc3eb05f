using System.Collections;
using Skyline.Engine.Running;
using Skyline.Engine.Scenes;

namespace Skyline.Engine.Sequences;

/// <summary>Resumes coroutines in the frame phases they wait for.</summary>
public sealed class SequenceRunner
{
    /// <summary>Guards against coroutines that endlessly start each other in their first step.</summary>
    private const int DeepestStart = 200;

    private readonly List<Sequence> _sequences = [];
    private readonly Runtime _runtime;
    private int _starting;
    private bool _hasEnded;

    internal SequenceRunner(Runtime runtime)
    {
        _runtime = runtime;
        runtime.On(FramePhase.StepWaits, () => Walk(FramePhase.StepWaits));
        runtime.On(FramePhase.FrameWaits, () => Walk(FramePhase.FrameWaits));
        runtime.On(FramePhase.EndOfFrame, () => Walk(FramePhase.EndOfFrame));
        runtime.On(FramePhase.Sweep, Compact);
    }

    /// <summary>
    /// Starts a routine; its first step runs before the call returns. Without an owner it goes on until it ends or is stopped.
    /// </summary>
    public Sequence Start(IEnumerator routine, Component? owner = null)
    {
        var sequence = new Sequence(_runtime, routine, owner);
        if (_starting == DeepestStart)
        {
            sequence.Fail("It starts again and again without a wait; it was cut off.");
            return sequence;
        }

        _sequences.Add(sequence);
        _starting++;
        sequence.Step();
        _starting--;
        return sequence;
    }

    /// <summary>Stops all running coroutines.</summary>
    public void StopAll()
    {
        for (var i = _sequences.Count - 1; i >= 0; i--)
        {
            _sequences[i].Stop();
        }
    }

    internal void Forget() => _hasEnded = true;

    private void Walk(FramePhase moment)
    {
        var count = _sequences.Count;
        for (var i = 0; i < count; i++)
        {
            _sequences[i].StepIfDue(moment);
        }
    }

    private void Compact()
    {
        if (_hasEnded)
        {
            _hasEnded = false;
            _sequences.RemoveAll(static sequence => !sequence.IsRunning);
        }
    }
}
