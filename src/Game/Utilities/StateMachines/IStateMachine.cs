namespace Skyline.Utilities.StateMachines;

/// <summary>A finite state machine driven by a transition table.</summary>
public interface IStateMachine
{
    /// <summary>Adds a transition from a state, and from all states of the same class.</summary>
    void AddTransition(IBaseState from, ITransition transition);

    /// <summary>Adds a transition from any state; these take priority over per-state ones.</summary>
    void AddAnyTransition(ITransition transition);

    /// <summary>Takes at most one transition, then updates the current state.</summary>
    void OnUpdate();

    void OnFixedUpdate();

    /// <summary>Leaves the present state and enters another; nothing happens if it is the same.</summary>
    void SetState(IBaseState state);
}
