/*
 * Maps names to buttons and passes the events of each one on through a single OnSetState. Buttons
 * are never removed, so a reference from GetActionState stays valid.
 */
namespace Skyline.Presentation.Input;

/// <summary>All named buttons, created on demand.</summary>
public sealed class InputStates(float holdDelay)
{
    private readonly Dictionary<string, InputActionState> _inputs = [];

    public event SetInputState? OnSetState;

    public event Action? OnAddState;

    public float HoldDelay { get; } = holdDelay;

    public IReadOnlyDictionary<string, InputActionState> Inputs => _inputs;

    /// <summary>
    /// Even a mere query creates the button, in state None.
    /// </summary>
    public InputActionState GetActionState(string action)
    {
        if (!_inputs.TryGetValue(action, out var state))
        {
            state = new InputActionState(action);
            state.OnSetState += (name, newState, duration) => OnSetState?.Invoke(name, newState, duration);
            _inputs.Add(action, state);
            // Raised after the button is in the dictionary, because the input manager copies
            // Inputs in response.
            OnAddState?.Invoke();
        }

        return state;
    }

    public void Press(string action) => GetActionState(action).Press(HoldDelay);

    public void Release(string action) => GetActionState(action).Release();
}
