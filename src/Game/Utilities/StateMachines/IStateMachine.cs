namespace Skyline.Utilities.StateMachines;

/// <summary>Is in one state at a time and changes it by a table of transitions.</summary>
public interface IStateMachine
{
    /// <summary>Adds a way out of a state, and of all states of the same class.</summary>
    void AddTransition(IBaseState from, ITransition transition);

    /// <summary>Adds a way out of every state; these go before those of the single states.</summary>
    void AddAnyTransition(ITransition transition);

    /// <summary>Takes at most one transition, then updates the state that holds now.</summary>
    void OnUpdate();

    void OnFixedUpdate();

    /// <summary>Leaves the present state and enters another; nothing happens if it is the same.</summary>
    void SetState(IBaseState state);
}
