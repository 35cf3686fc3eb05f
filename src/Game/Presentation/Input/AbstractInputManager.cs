/*
 * Merges button presses and the stick into one set of states for the on-screen and keyboard
 * variants. Press and Release change a button in States at once, while LateTick expires old
 * releases, lets the variant poll in OnTick and then publishes the direction in Input. Initialize
 * must run before the first active LateTick, because it creates the view model and the Gate that
 * the tick reads. While the activator is off, presses, releases and ticks are ignored.
 */
using System.Numerics;
using Skyline.Configuration;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Core.Reactive;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud.Input;

namespace Skyline.Presentation.Input;

/// <summary>Keeps the button states and the stick. It updates at the end of each frame; the result applies to the next one.</summary>
public abstract class AbstractInputManager : IInputManager, IInitialize, ILateTick
{
    private readonly IPlayerInputActivator _inputActivator;
    private readonly IWindowModelsFactory _windowModelsFactory;
    /// <summary>
    /// A copy of the buttons in States, replaced whole when one is added, so a loop under way isn't
    /// disturbed if a listener creates a button.
    /// </summary>
    private InputActionState[] _actions = [];
    private InputPopupViewModel _inputViewModel = null!;

    protected AbstractInputManager(
        IPlayerInputActivator inputActivator, IWindowModelsFactory windowModelsFactory, IConfigProviderService configProvider)
    {
        _inputActivator = inputActivator;
        _windowModelsFactory = windowModelsFactory;
        Settings = configProvider.Get<PlayerInputSettings>()!;
        States = new InputStates(Settings.HoldDelay);
        // Subscribed here, before a derived constructor can create buttons, so those are in the
        // copy too.
        States.OnAddState += () => _actions = [.. States.Inputs.Values];
    }

    public InputStates States { get; }

    public IReactiveProperty<Vector2> Input { get; } = new ReactiveProperty<Vector2>();

    public abstract bool IsKeyboard { get; }

    protected PlayerInputSettings Settings { get; }

    protected InputGate Gate { get; private set; } = null!;

    protected Vector2 ScreenStick => _inputViewModel.Direction.Value;

    public void Initialize()
    {
        _inputViewModel = _windowModelsFactory.Build<InputPopupViewModel>(asSingle: true);
        Gate = new InputGate(_inputViewModel);

        // A release is dropped while input is off, so a held button would otherwise stay held.
        _inputActivator.Deactivated += () => SetActive(false);
    }

    public void ReleaseButtons()
    {
        foreach (var action in _actions)
        {
            action.Release();
        }
    }

    public void Press(string action)
    {
        if (_inputActivator.IsActivePlayerInput)
        {
            States.Press(action);
        }
    }

    public void Release(string action)
    {
        if (_inputActivator.IsActivePlayerInput)
        {
            States.Release(action);
        }
    }

    /// <summary>
    /// Both ways release the buttons and centre the stick. Switching off also resets them here,
    /// because LateTick returns early while the activator is off and would leave them in Release.
    /// </summary>
    public void SetActive(bool state)
    {
        ReleaseButtons();
        if (!state)
        {
            foreach (var action in _actions)
            {
                action.Reset();
            }
        }

        Input.Value = Vector2.Zero;
    }

    public void FireDirectionEvent(float x, float y) => Input.Value = new Vector2(x, y);

    public void LateTick()
    {
        if (!_inputActivator.IsActivePlayerInput)
        {
            return;
        }

        // Resets before polling, so a release made in OnTick lasts until the next LateTick; the
        // other way round it would be gone before the next frame could see it.
        foreach (var action in _actions)
        {
            if (action.State == ButtonState.Release)
            {
                action.Reset();
            }
        }

        OnTick();
        var direction = Gate.AllowsMovement ? ReadDirection() : Vector2.Zero;
        FireDirectionEvent(direction.X, direction.Y);
    }

    /// <summary>Polls the variant's own buttons.</summary>
    protected abstract void OnTick();

    /// <summary>The gamepad's stick if it is tilted, else the on-screen one.</summary>
    protected virtual Vector2 ReadDirection() => Runtime.Current.Input.LeftStick is var stick && !stick.IsZero() ? stick : ScreenStick;
}
