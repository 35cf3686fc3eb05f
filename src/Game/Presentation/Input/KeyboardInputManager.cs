/*
 * Feeds the key bindings into the same button states that the on-screen controls use. The base
 * class calls OnTick and then ReadDirection, so movement keys pressed in this tick already count
 * in the direction.
 */
using System.Numerics;
using Skyline.Configuration;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Presentation.Input;

/// <summary>Adds keyboard, mouse and gamepad buttons to the on-screen controls; they count while the pointer is captured.</summary>
public sealed class KeyboardInputManager : AbstractInputManager
{
    private readonly IInputFocus _inputFocus;
    private readonly ActionControlGroup[] _keyBoardControls;

    public KeyboardInputManager(
        IPlayerInputActivator inputActivator, IWindowModelsFactory windowModelsFactory, IConfigProviderService configProvider,
        IInputFocus inputFocus)
        : base(inputActivator, windowModelsFactory, configProvider)
    {
        _inputFocus = inputFocus;
        // One group per action, so that letting go of one key doesn't release an action that
        // another key still holds.
        _keyBoardControls =
        [
            .. Settings.KeyboardConfig.KeyboardControls.GroupBy(static control => control.Action)
                .Select(group => new ActionControlGroup(States.GetActionState(group.Key), [.. group])),
        ];
    }

    public override bool IsKeyboard => true;

    protected override void OnTick()
    {
        foreach (var group in _keyBoardControls)
        {
            // A key held while the pointer is freed or its control is disabled counts as up, so
            // its action is released.
            group.Update(Runtime.Current.Input, States.HoldDelay, isAllowed: _inputFocus.IsCaptured && Gate.Allows(group.Action));
        }
    }

    protected override Vector2 ReadDirection()
    {
        if (!_inputFocus.IsCaptured)
        {
            return ScreenStick;
        }

        var stick = Runtime.Current.Input.LeftStick;
        return stick.IsZero() ? new Vector2(Axis(InputActions.Left, InputActions.Right), Axis(InputActions.Down, InputActions.Up)) : stick;
    }

    /// <summary>
    /// The negative side wins: Left and Right together give -1. Left with Up gives (-1, 1), which
    /// isn't normalised here.
    /// </summary>
    private float Axis(string negative, string positive) => IsHeld(negative) ? -1f : IsHeld(positive) ? 1f : 0f;

    private bool IsHeld(string action) => States.GetActionState(action).State is not (ButtonState.None or ButtonState.Release);
}
