using System.Collections;
using Skyline.Engine.Core;
using Skyline.Engine.Scenes;

namespace Skyline.Engine.Coroutines;

/// <summary>Resumes coroutines in the frame phases they wait for.</summary>
public sealed class CoroutineScheduler
{
    /// <summary>Guards against coroutines that endlessly start each other in their first step.</summary>
    private const int MaxStartDepth = 200;

    private readonly List<Coroutine> _coroutines = [];
    private readonly Runtime _runtime;
    private int _startDepth;
    private bool _hasEnded;

    internal CoroutineScheduler(Runtime runtime)
    {
        _runtime = runtime;
        runtime.On(FramePhase.StepWaits, () => Tick(FramePhase.StepWaits));
        runtime.On(FramePhase.FrameWaits, () => Tick(FramePhase.FrameWaits));
        runtime.On(FramePhase.EndOfFrame, () => Tick(FramePhase.EndOfFrame));
        runtime.On(FramePhase.Cleanup, Compact);
    }

    /// <summary>
    /// Starts a routine; its first step runs before the call returns. Without an owner it goes on until it ends or is stopped.
    /// </summary>
    public Coroutine Start(IEnumerator routine, Component? owner = null)
    {
        var sequence = new Coroutine(_runtime, routine, owner);
        if (_startDepth == MaxStartDepth)
        {
            sequence.Fail("It starts again and again without a wait; it was cut off.");
            return sequence;
        }

        _coroutines.Add(sequence);
        _startDepth++;
        sequence.Step();
        _startDepth--;
        return sequence;
    }

    /// <summary>Stops all running coroutines.</summary>
    public void StopAll()
    {
        for (var i = _coroutines.Count - 1; i >= 0; i--)
        {
            _coroutines[i].Stop();
        }
    }

    internal void MarkForCompaction() => _hasEnded = true;

    private void Tick(FramePhase moment)
    {
        var count = _coroutines.Count;
        for (var i = 0; i < count; i++)
        {
            _coroutines[i].StepIfDue(moment);
        }
    }

    private void Compact()
    {
        if (_hasEnded)
        {
            _hasEnded = false;
            _coroutines.RemoveAll(static sequence => !sequence.IsRunning);
        }
    }
}
