using Skyline.Utilities.StateMachines;

namespace Skyline.World.Crowd.States;

/// <summary>A pedestrian's states and the transitions between them, in order of priority.</summary>
internal sealed class CityCrowdUnitStateMachine : StateMachine
{
    private readonly CityCrowdUnitEmptyState _empty;
    private bool _isInitialized;

    public CityCrowdUnitStateMachine(CityCrowdUnitState state, CityCrowdUnitConfiguration configuration)
    {
        var senses = new CityCrowdUnitSenses(state, configuration);
        _empty = new CityCrowdUnitEmptyState(state, configuration);
        var initial = new CityCrowdUnitInitialState(state, configuration);
        var movement = new CityCrowdUnitMovementState(state, configuration);
        var pointReached = new CityCrowdUnitPointReachedState(state, configuration);
        var greeting = new CityCrowdUnitGreetingState(state, configuration);
        var panic = new CityCrowdUnitPanicState(state, configuration, senses);
        var curious = new CityCrowdUnitCuriousState(state, configuration);
        var collision = new CityCrowdUnitPlayerCollisionState(state, configuration);

        Add([_empty], initial, () => _isInitialized);
        Add([initial], movement, static () => true);
        Add([movement, greeting, curious, panic], collision, senses.IsCollidedWithPlayer);
        Add([movement, greeting, curious, collision], panic, senses.CanPanic);
        Add([movement, greeting, collision], curious, senses.CanBeCurious);
        Add([movement], greeting, senses.IsGreeting);
        Add([movement], pointReached, () => state.IsPointReached);
        Add([curious], movement, () => !state.IsWatching);
        Add([panic], movement, () => !senses.IsEnemyNearby() && !state.HasEnemyNearby);
        Add([greeting], movement, () => !senses.IsGreeting());
        Add([pointReached], movement, () => state.IsNextPointSelected);
        Add([collision], movement, () => !state.IsCollidedWithPlayer);
    }

    /// <summary>Leaves the current state; only an initialized pedestrian starts over.</summary>
    public void Restart(bool isInitialized)
    {
        _isInitialized = isInitialized;
        SetState(_empty);
    }

    private void Add(ReadOnlySpan<IBaseState> from, IBaseState to, Func<bool> condition)
    {
        foreach (var source in from)
        {
            AddTransition(source, new Transition(to, condition));
        }
    }
}
