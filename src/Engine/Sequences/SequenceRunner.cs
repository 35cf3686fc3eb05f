using System.Collections;
using Skyline.Engine.Running;
using Skyline.Engine.Scenes;

namespace Skyline.Engine.Sequences;

/// <summary>Steps all started sequences at the moments their waits ask for.</summary>
public sealed class SequenceRunner
{
    private readonly List<Sequence> _sequences = [];
    private readonly Runtime _runtime;

    internal SequenceRunner(Runtime runtime)
    {
        _runtime = runtime;
        runtime.On(FramePhase.StepWaits, () => Walk(FramePhase.StepWaits));
        runtime.On(FramePhase.FrameWaits, () => Walk(FramePhase.FrameWaits));
        runtime.On(FramePhase.EndOfFrame, () => Walk(FramePhase.EndOfFrame));
    }

    public int Count => _sequences.Count;

    /// <summary>
    /// Starts a routine; its first step runs before the call returns. Without an owner it goes on until it ends or is stopped.
    /// </summary>
    public Sequence Start(IEnumerator routine, Component? owner = null)
    {
        var sequence = new Sequence(_runtime, routine, owner);
        _sequences.Add(sequence);
        sequence.Step();
        return sequence;
    }

    public void StopAll()
    {
        for (var i = _sequences.Count - 1; i >= 0; i--)
        {
            _sequences[i].Stop();
        }
    }

    private void Walk(FramePhase moment)
    {
        var count = _sequences.Count;
        for (var i = 0; i < count; i++)
        {
            _sequences[i].StepIfDue(moment);
        }

        if (moment == FramePhase.FrameWaits)
        {
            _sequences.RemoveAll(static s => !s.IsRunning);
        }
    }
}
