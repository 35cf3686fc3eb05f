using System.Numerics;
using Skyline.Configuration;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Core.Reactive;

namespace Skyline.Presentation.Input;

/// <summary>Polls keyboard, mouse and gamepad at the end of each frame; the result applies to the next one.</summary>
public sealed class KeyboardInputManager : IInputManager, ILateTick
{
    public const string Left = "Left";
    public const string Right = "Right";
    public const string Up = "Up";
    public const string Down = "Down";

    private readonly IPlayerInputActivator _inputActivator;
    private readonly ReactiveProperty<Vector2> _input = new(Vector2.Zero);
    private readonly ActionControlGroup[] _keyBoardControls;
    private InputActionState[] _actions = [];

    public KeyboardInputManager(IPlayerInputActivator inputActivator, IConfigProviderService configProvider)
    {
        var settings = configProvider.Get<PlayerInputSettings>() ?? new PlayerInputSettings();
        _inputActivator = inputActivator;
        States = new InputStates(settings.HoldDelay);
        States.OnAddState += () => _actions = [.. States.Inputs.Values];
        _keyBoardControls =
        [
            .. settings.KeyboardConfig.KeyboardControls.GroupBy(static control => control.Action)
                .Select(group => new ActionControlGroup(States.GetActionState(group.Key), [.. group])),
        ];
    }

    public InputStates States { get; }

    public IReadOnlyReactiveProperty<Vector2> Input => _input;

    public bool IsKeyboard => true;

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

        _input.Value = Vector2.Zero;
    }

    public void LateTick()
    {
        if (!_inputActivator.IsActivePlayerInput)
        {
            return;
        }

        foreach (var action in _actions)
        {
            if (action.State == ButtonState.Release)
            {
                action.Reset();
            }
        }

        var input = Runtime.Current.Input;
        foreach (var controls in _keyBoardControls)
        {
            controls.Update(input, States.HoldDelay);
        }

        _input.Value = input.LeftStick.IsZero() ? new Vector2(Axis(Left, Right), Axis(Down, Up)) : input.LeftStick;
    }

    private float Axis(string negative, string positive) => IsHeld(negative) ? -1f : IsHeld(positive) ? 1f : 0f;

    private bool IsHeld(string action) => States.GetActionState(action).State is not (ButtonState.None or ButtonState.Release);
}
