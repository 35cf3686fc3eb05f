/*
 * Listens to the button states from injection until destruction and switches the visibility of
 * Objects on each press of HandleAction.
 */
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Utilities.Scenes;

namespace Skyline.Presentation.Input;

/// <summary>Hides some objects at one press of an input action and shows them at the next.</summary>
public sealed class GameObjectDisabler : Component
{
    private InputStates? _states;
    /// <summary>
    /// What the next press passes to SetActive: false hides at the first press, true shows at the
    /// second.
    /// </summary>
    private bool _state;

    public required string HandleAction { get; init; }

    public IReadOnlyList<SceneObject?> Objects { get; init; } = [];

    [Inject]
    public void Construct(IInputManager inputManager)
    {
        _states = inputManager.States;
        _states.OnSetState += OnSetState;
    }

    /// <summary>
    /// Without this the shared InputStates would keep calling a destroyed component.
    /// </summary>
    protected override void OnDestroyed() => _states?.OnSetState -= OnSetState;

    private void OnSetState(string action, ButtonState state, float duration)
    {
        if (action == HandleAction && state == ButtonState.Press)
        {
            Objects.SetActive(_state);
            _state = !_state;
        }
    }
}
