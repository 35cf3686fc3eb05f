namespace Skyline.Utilities.StateMachines;

/// <inheritdoc cref="IStateMachine"/>
public class StateMachine : IStateMachine
{
    private static readonly List<ITransition> None = [];

    private readonly Dictionary<Type, List<ITransition>> _transitions = [];
    private readonly List<ITransition> _anyTransitions = [];
    private List<ITransition> _activeTransitions = None;

    public IBaseState? ActiveState { get; private set; }

    public void AddTransition(IBaseState from, ITransition transition)
    {
        if (!_transitions.TryGetValue(from.GetType(), out var transitions))
        {
            _transitions.Add(from.GetType(), transitions = []);
        }

        transitions.Add(transition);
    }

    public void AddAnyTransition(ITransition transition) => _anyTransitions.Add(transition);

    public void OnUpdate()
    {
        if ((FirstActive(_anyTransitions) ?? FirstActive(_activeTransitions)) is { } transition)
        {
            SetState(transition.To);
        }

        ActiveState?.OnUpdate();
    }

    public void OnFixedUpdate() => ActiveState?.OnFixedUpdate();

    public void SetState(IBaseState state)
    {
        if (state == ActiveState)
        {
            return;
        }

        ActiveState?.Exit();
        _activeTransitions = _transitions.GetValueOrDefault(state.GetType(), None);
        ActiveState = state;
        state.Enter();
    }

    public override string ToString() => ActiveState?.GetType().Name ?? "active state not found";

    private static ITransition? FirstActive(List<ITransition> transitions)
    {
        foreach (var transition in transitions)
        {
            if (transition.IsActive)
            {
                return transition;
            }
        }

        return null;
    }
}
