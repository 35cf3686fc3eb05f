/*
 * Runs a coroutine as a stack of routines, where a yielded routine is pushed and its parent goes
 * on once it has ended. StepIfDue, called in the frame phases, leads to Step, which lets
 * RunToNextWait advance the top routine until GoOnWith meets a value that must be waited for. Each
 * way of finishing leads through End, which disposes the stack, detaches the owner and wakes the
 * sequences that waited for this one. An exception in a step ends the whole sequence as failed; it
 * is not passed to the parent routine.
 */
using System.Collections;
using Skyline.Engine.Diagnostics;
using Skyline.Engine.Running;
using Skyline.Engine.Scenes;

namespace Skyline.Engine.Sequences;

/// <summary>A running coroutine and its stack of nested routines.</summary>
public sealed class Sequence
{
    /// <summary>Guards against an endless loop that never waits.</summary>
    private const int MostStepsWithoutWait = 100_000;

    private readonly Runtime _runtime;
    private readonly IEnumerator _routine;
    private readonly Component? _owner;
    /// <summary>
    /// The innermost routine is on top; those below are paused until it ends.
    /// </summary>
    private readonly Stack<IEnumerator> _stack = new(1);
    /// <summary>
    /// Sequences that yielded this one and are resumed by End; null until there is one.
    /// </summary>
    private List<Sequence>? _waiting;
    private PendingWait _wait = PendingWait.Over;
    private bool _isStepping;
    private bool _isStopAsked;

    internal Sequence(Runtime runtime, IEnumerator routine, Component? owner)
    {
        _runtime = runtime;
        _routine = routine;
        _owner = owner;
        _stack.Push(routine);
        owner?.Own(this);
    }

    public SequenceState State { get; private set; }

    public bool IsRunning => State == SequenceState.Running;

    /// <summary>Stops the coroutine, innermost routine first. Called from its own step, it takes effect when that step ends.</summary>
    public void Stop()
    {
        if (!IsRunning)
        {
            return;
        }

        _isStopAsked = true;
        // C# does not specify what disposing an iterator does while it runs, so a stop from within
        // a step is left for Step to carry out.
        if (!_isStepping)
        {
            End(SequenceState.Stopped);
        }
    }

    public override string ToString() => $"sequence {Describe(_routine)}{(_owner is null ? "" : $" on {_owner}")}";

    internal bool IsOf(IEnumerator? routine) => ReferenceEquals(_routine, routine);

    internal void StepIfDue(FramePhase moment)
    {
        if (IsRunning && !_isStepping && _wait.IsDue(_runtime.Clock, moment))
        {
            Step();
        }
    }

    /// <summary>Runs on to the next wait or the end.</summary>
    internal void Step()
    {
        SequenceState? end = null;
        _isStepping = true;
        try
        {
            // Asked inside the try, so a condition that throws fails this sequence instead of
            // breaking the caller's loop. While it is false, the current wait stays in place.
            if (_wait.Wait.Condition is not { } condition || condition())
            {
                end = RunToNextWait();
            }
        }
        catch (Exception error)
        {
            Log.Error(ToString(), error);
            end = SequenceState.Failed;
        }

        _isStepping = false;
        // A requested stop overrides the outcome of the step, even if the routine finished or
        // threw after asking.
        if (_isStopAsked)
        {
            end = SequenceState.Stopped;
        }

        if (end is { } state)
        {
            End(state);
        }
    }

    internal void Fail(string reason)
    {
        Log.Error($"{this}: {reason}");
        End(SequenceState.Failed);
    }

    private static string Describe(IEnumerator routine)
    {
        // The compiler names an iterator's class "<Method>d__1" inside the class of the method.
        var type = routine.GetType();
        // "<Blink>d__1" splits into "", "Blink" and "d__1", which gives Blink; a name without
        // angle brackets is kept whole.
        var name = type.Name.Split('<', '>') is [_, { Length: > 0 } method, ..] ? method : type.Name;
        return $"{type.DeclaringType?.Name}.{name}";
    }

    private SequenceState? RunToNextWait()
    {
        // Each MoveNext counts, also those of nested routines, and the count starts anew with each
        // step.
        for (var steps = 0; steps < MostStepsWithoutWait; steps++)
        {
            var top = _stack.Peek();
            var goesOn = top.MoveNext();
            if (_isStopAsked)
            {
                return null;
            }

            if (!goesOn)
            {
                // Popped before it is disposed, so if Dispose throws, End does not dispose it a
                // second time. The parent then continues in the same step.
                _stack.Pop();
                (top as IDisposable)?.Dispose();
                if (_stack.Count == 0)
                {
                    return SequenceState.Done;
                }
            }
            else if (!GoOnWith(top.Current))
            {
                return null;
            }
        }

        throw new InvalidOperationException($"{Describe(_stack.Peek())} loops without a wait; it was cut off.");
    }

    /// <summary>Handles a yielded value; true if execution can continue at once.</summary>
    private bool GoOnWith(object? yielded)
    {
        switch (yielded)
        {
            case null:
                return Begin(Wait.NextFrame);
            case Wait wait:
                return Begin(wait);
            case IEnumerator nested:
                _stack.Push(nested);
                return true;
            // No clock ends this wait: the other sequence calls GoOnAfter from its End.
            case Sequence { IsRunning: true } other:
                (other._waiting ??= []).Add(this);
                _wait = PendingWait.Never;
                return false;
            // A sequence that finished within its first step has already ended when it is yielded.
            // Done and stopped ones cost no wait; a failed one fails this sequence too.
            case Sequence ended:
                return ended.State != SequenceState.Failed
                    ? true
                    : throw new InvalidOperationException($"It waited for {ended}, which failed.");
            case Task task:
                // Pushed before the wait begins, so that it is the next routine to run and reports
                // the task's outcome. Stopping the sequence does not cancel the task.
                _stack.Push(ResultOf(task));
                return task.IsCompleted || Begin(EndOf(task));
            default:
                throw new InvalidOperationException($"A sequence can't wait for a {yielded.GetType().Name}.");
        }
    }

    private static Wait EndOf(Task task) => Wait.Until(() => task.IsCompleted);

    private static IEnumerator ResultOf(Task task)
    {
        // Rethrows the task's own exception, which fails the sequence. The yield below makes this
        // an iterator, so it runs at the first MoveNext and not when ResultOf is called.
        task.GetAwaiter().GetResult();
        yield break;
    }

    private bool Begin(Wait wait)
    {
        _wait = wait.Begin(_runtime.Clock, _runtime.Phase);
        return false;
    }

    private void End(SequenceState state)
    {
        // Set before anything is disposed: a Stop from a finally block then does nothing, and no
        // sequence can join the waiting list while it is walked below.
        State = state;
        while (_stack.TryPop(out var routine))
        {
            // Caught one by one, so a failing finally block does not keep the outer routines from
            // being disposed.
            try
            {
                (routine as IDisposable)?.Dispose();
            }
            catch (Exception error)
            {
                Log.Error($"{this}, while it ended", error);
            }
        }

        _owner?.Disown(this);
        _runtime.Sequences.Forget();
        if (_waiting is not null)
        {
            foreach (var waiting in _waiting)
            {
                waiting.GoOnAfter(state);
            }
        }
    }

    /// <summary>Called when the awaited coroutine has ended.</summary>
    private void GoOnAfter(SequenceState end)
    {
        // It may have been stopped while it waited, as it is not taken off the other's list.
        if (!IsRunning)
        {
            return;
        }

        _wait = PendingWait.Over;
        switch (end)
        {
            case SequenceState.Done:
                // Goes on at once, inside the End of the awaited sequence, so no frame is lost
                // between the two.
                Step();
                break;
            case SequenceState.Failed:
                End(SequenceState.Failed);
                break;
            default:
                // Resume on the next tick, not inside the caller of Stop.
                break;
        }
    }
}
