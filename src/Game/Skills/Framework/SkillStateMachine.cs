/*
 * Keeps at most one state of a skill active. Each Enter overload goes through ChangeState, which
 * exits the active state, gets the next from the factory and stores it; only then is the new state
 * entered with its arguments. The caller plays the returned state, and Exit or Interrupt ends it.
 */
using Skyline.Skills.Framework.States;
using Skyline.Units;

namespace Skyline.Skills.Framework;

/// <summary>Holds a skill's current state. The skill's coroutine enters a state, then waits for its <c>Play</c>.</summary>
public sealed class SkillStateMachine(ISkillStatesFactory factory)
{
    private IExitableState? _activeState;

    public SkillStateMachine(IUnit unit) : this(new BaseSkillStatesFactory(unit))
    {
    }

    public TState Enter<TState>()
        where TState : IState
    {
        var state = ChangeState<TState>();
        state.Enter();
        return state;
    }

    public TState Enter<TState, T>(T payload)
        where TState : IPayloadState<T>
    {
        var state = ChangeState<TState>();
        state.Enter(payload);
        return state;
    }

    public TState Enter<TState, T1, T2>(T1 first, T2 second)
        where TState : IPayloadState<T1, T2>
    {
        var state = ChangeState<TState>();
        state.Enter(first, second);
        return state;
    }

    public TState Enter<TState, T1, T2, T3>(T1 first, T2 second, T3 third)
        where TState : IPayloadState<T1, T2, T3>
    {
        var state = ChangeState<TState>();
        state.Enter(first, second, third);
        return state;
    }

    public void Exit()
    {
        var state = _activeState;
        // Cleared before the call, so that a state that calls back into the machine isn't ended
        // twice, and a second Exit does nothing.
        _activeState = null;
        state?.Exit();
    }

    public void Interrupt()
    {
        var state = _activeState;
        _activeState = null;
        state?.Interrupt();
    }

    private TState ChangeState<TState>()
        where TState : IExitableState
    {
        // The old state must clean up before the new one enters: both may set the same flag, such
        // as DisableRootMotion, and a late Exit would undo what the new state has set.
        Exit();
        var state = factory.GetState<TState>();
        _activeState = state;
        return state;
    }
}
