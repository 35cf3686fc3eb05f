/*
 * Runs an iterator, and the iterators it yields, as one coroutine that suspends at waits. The
 * scheduler calls Step at the start and StepIfDue in the frame phases; Step catches errors,
 * RunToNextWait advances the top of the stack, and HandleYield turns a yielded value into a nested
 * routine or a pending wait. Every ending goes through End, which disposes the routines left on
 * the stack and notifies the coroutines that wait for this one. A Stop call during a step only
 * sets a flag, which takes effect after the routine has handed control back.
 */
using System.Collections;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Diagnostics;
using Skyline.Engine.Scenes;

namespace Skyline.Engine.Coroutines;

/// <summary>A running coroutine and its stack of nested routines.</summary>
public sealed class Coroutine
{
    /// <summary>Guards against an endless loop that never waits.</summary>
    private const int MaxStepsWithoutWait = 100_000;

    private readonly Runtime _runtime;
    private readonly IEnumerator _routine;
    private readonly Component? _owner;
    private readonly Stack<IEnumerator> _stack = new(1);
    private List<Coroutine>? _waiting;
    /// <summary>
    /// Elapsed has no condition, so the first Step runs the routine at once.
    /// </summary>
    private PendingWait _wait = PendingWait.Elapsed;
    private bool _isStepping;
    private bool _isStopRequested;

    internal Coroutine(Runtime runtime, IEnumerator routine, Component? owner)
    {
        _runtime = runtime;
        _routine = routine;
        _owner = owner;
        _stack.Push(routine);
        owner?.TrackCoroutine(this);
    }

    /// <summary>
    /// Not set by the constructor, so it starts as Running, the enum's zero value; only End changes
    /// it.
    /// </summary>
    public CoroutineState State { get; private set; }

    public bool IsRunning => State == CoroutineState.Running;

    /// <summary>Stops the coroutine, innermost routine first. Called from its own step, it takes effect when that step ends.</summary>
    public void Stop()
    {
        if (!IsRunning)
        {
            return;
        }

        _isStopRequested = true;
        if (!_isStepping)
        {
            End(CoroutineState.Stopped);
        }
    }

    public override string ToString() => $"sequence {Describe(_routine)}{(_owner is null ? "" : $" on {_owner}")}";

    internal bool Runs(IEnumerator? routine) => ReferenceEquals(_routine, routine);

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
        CoroutineState? end = null;
        _isStepping = true;
        try
        {
            // A false condition leaves the wait as it is, so it is asked again in the next frame's
            // tick.
            if (_wait.Wait.Condition is not { } condition || condition())
            {
                end = RunToNextWait();
            }
        }
        catch (Exception error)
        {
            Log.Error(ToString(), error);
            end = CoroutineState.Failed;
        }

        _isStepping = false;
        // Outranks an error from the same step: the error is logged, but the state becomes
        // Stopped, so waiting coroutines go on instead of failing.
        if (_isStopRequested)
        {
            end = CoroutineState.Stopped;
        }

        if (end is { } state)
        {
            End(state);
        }
    }

    internal void Fail(string reason)
    {
        Log.Error($"{this}: {reason}");
        End(CoroutineState.Failed);
    }

    private static string Describe(IEnumerator routine)
    {
        // The compiler names an iterator's class "<Method>d__1" inside the class of the method.
        var type = routine.GetType();
        // "<Walk>d__1" splits into "", "Walk" and "d__1", which gives "Walk"; a name without angle
        // brackets stays whole.
        var name = type.Name.Split('<', '>') is [_, { Length: > 0 } method, ..] ? method : type.Name;
        return $"{type.DeclaringType?.Name}.{name}";
    }

    private CoroutineState? RunToNextWait()
    {
        for (var steps = 0; steps < MaxStepsWithoutWait; steps++)
        {
            var top = _stack.Peek();
            var goesOn = top.MoveNext();
            // Checked before the yielded value is used; the routine stays on the stack, and End
            // disposes it with the others.
            if (_isStopRequested)
            {
                return null;
            }

            if (!goesOn)
            {
                // The routine below goes on in the same step, without waiting for a frame.
                _stack.Pop();
                (top as IDisposable)?.Dispose();
                if (_stack.Count == 0)
                {
                    return CoroutineState.Done;
                }
            }
            else if (!HandleYield(top.Current))
            {
                return null;
            }
        }

        throw new InvalidOperationException($"{Describe(_stack.Peek())} loops without a wait; it was cut off.");
    }

    /// <summary>Handles a yielded value; true if execution can continue at once.</summary>
    private bool HandleYield(object? yielded)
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
            case Coroutine { IsRunning: true } other:
                (other._waiting ??= []).Add(this);
                // No tick can make this due; only ResumeAfter, called from the other coroutine's
                // End, replaces it.
                _wait = PendingWait.Never;
                return false;
            case Coroutine ended:
                return ended.State != CoroutineState.Failed
                    ? true
                    : throw new InvalidOperationException($"It waited for {ended}, which failed.");
            case Task task:
                // Pushed before the wait begins, so that it is the next routine to run once the
                // task has completed, now or in a later frame.
                _stack.Push(ResultOf(task));
                return task.IsCompleted || Begin(EndOf(task));
            default:
                throw new InvalidOperationException($"A sequence can't wait for a {yielded.GetType().Name}.");
        }
    }

    private static Wait EndOf(Task task) => Wait.Until(() => task.IsCompleted);

    private static IEnumerator ResultOf(Task task)
    {
        // Throws the task's own exception, not an AggregateException, which fails this coroutine;
        // a result is discarded.
        task.GetAwaiter().GetResult();
        yield break;
    }

    private bool Begin(Wait wait)
    {
        _wait = wait.Begin(_runtime.Clock, _runtime.Phase);
        return false;
    }

    private void End(CoroutineState state)
    {
        // Set before the routines are disposed, so that a Stop call from one of their finally
        // blocks returns at once instead of ending the coroutine again.
        State = state;
        while (_stack.TryPop(out var routine))
        {
            try
            {
                (routine as IDisposable)?.Dispose();
            }
            catch (Exception error)
            {
                Log.Error($"{this}, while it ended", error);
            }
        }

        _owner?.UntrackCoroutine(this);
        _runtime.Coroutines.MarkForCompaction();
        if (_waiting is not null)
        {
            foreach (var waiting in _waiting)
            {
                waiting.ResumeAfter(state);
            }
        }
    }

    /// <summary>Called when the awaited coroutine has ended.</summary>
    private void ResumeAfter(CoroutineState end)
    {
        // A coroutine that was stopped during its wait is still in the other's list.
        if (!IsRunning)
        {
            return;
        }

        _wait = PendingWait.Elapsed;
        switch (end)
        {
            case CoroutineState.Done:
                Step();
                break;
            case CoroutineState.Failed:
                End(CoroutineState.Failed);
                break;
            default:
                // Resume on the next tick, not inside the caller of Stop.
                break;
        }
    }
}
