using System.Collections;
using Skyline.Engine.Diagnostics;
using Skyline.Engine.Running;
using Skyline.Engine.Scenes;

namespace Skyline.Engine.Sequences;

/// <summary>A running routine that is stepped by the frame, with the nested routines it waits for.</summary>
public sealed class Sequence
{
    /// <summary>So many steps without a wait are a loop that would freeze the game.</summary>
    private const int MostStepsWithoutWait = 10_000;

    private readonly Runtime _runtime;
    private readonly IEnumerator _routine;
    private readonly Stack<IEnumerator> _stack = new();
    private readonly Component? _owner;
    private List<Sequence>? _waiting;
    private PendingWait? _wait;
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

    /// <summary>
    /// Ends the sequence, innermost routine first. Asked for from inside its own step, the step finishes and nothing follows.
    /// </summary>
    public void Stop()
    {
        if (!IsRunning)
        {
            return;
        }

        _isStopAsked = true;
        if (!_isStepping)
        {
            End(SequenceState.Stopped);
        }
    }

    public override string ToString() => $"sequence {Describe(_routine)}{(_owner is null ? "" : $" on {_owner}")}";

    internal bool IsOf(IEnumerator? routine) => ReferenceEquals(_routine, routine);

    internal void StepIfDue(FramePhase moment)
    {
        if (IsRunning && !_isStepping && _wait is { } wait && wait.IsOver(_runtime.Clock, moment))
        {
            Step();
        }
    }

    /// <summary>Runs on to the next wait or the end.</summary>
    internal void Step()
    {
        _isStepping = true;
        _wait = null;
        SequenceState? end;
        try
        {
            end = RunToNextWait();
        }
        catch (Exception error)
        {
            Log.Error(ToString(), error);
            end = SequenceState.Failed;
        }

        _isStepping = false;
        if (_isStopAsked)
        {
            end = SequenceState.Stopped;
        }

        if (end is { } state)
        {
            End(state);
        }
    }

    private static string Describe(IEnumerator routine)
    {
        // The compiler names an iterator's class "<Method>d__1" inside the class of the method.
        var type = routine.GetType();
        var name = type.Name.Split('<', '>') is [_, { Length: > 0 } method, ..] ? method : type.Name;
        return $"{type.DeclaringType?.Name}.{name}";
    }

    private SequenceState? RunToNextWait()
    {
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

    /// <summary>Takes what a routine yielded; true where nothing has to be waited for.</summary>
    private bool GoOnWith(object? yielded)
    {
        switch (yielded)
        {
            case IEnumerator nested:
                _stack.Push(nested);
                return true;
            case Sequence { IsRunning: false } ended:
                ThrowIfFailed(ended);
                return true;
            case Sequence other:
                (other._waiting ??= []).Add(this);
                return false;
            case Task { IsCompleted: true } done:
                done.GetAwaiter().GetResult();
                return true;
            case Task task:
                _stack.Push(ResultOf(task));
                Begin(Wait.Until(() => task.IsCompleted));
                return false;
            case Wait wait:
                Begin(wait);
                return false;
            case null:
                Begin(Wait.NextFrame);
                return false;
            default:
                throw new InvalidOperationException($"A sequence can't wait for a {yielded.GetType().Name}.");
        }
    }

    private static IEnumerator ResultOf(Task task)
    {
        task.GetAwaiter().GetResult();
        yield break;
    }

    private static void ThrowIfFailed(Sequence ended)
    {
        if (ended.State == SequenceState.Failed)
        {
            throw new InvalidOperationException($"It waited for {ended}, which failed.");
        }
    }

    private void Begin(Wait wait) => _wait = wait.Begin(_runtime.Clock, _runtime.Phase);

    private void End(SequenceState state)
    {
        State = state;
        _wait = null;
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

        _owner?.Disown(this);
        if (_waiting is null)
        {
            return;
        }

        foreach (var waiting in _waiting)
        {
            if (!waiting.IsRunning)
            {
                continue;
            }

            if (state == SequenceState.Failed)
            {
                waiting.End(SequenceState.Failed);
            }
            else
            {
                waiting.Step();
            }
        }
    }
}
