using Skyline.Engine.Core;
using Skyline.Engine.Input;
using Skyline.Guidance.Tutorials;
using Skyline.Presentation.Input;

namespace Skyline.Ui.Hud.Battle;

/// <summary>
/// Frees the pointer while a key is held, and toggles it by gamepad. The gamepad's stick must be held: it is easily pressed by accident.
/// </summary>
internal sealed class PointerToggle(
    Runtime runtime, IInputFocus inputFocus, KeyboardInputConfig bindings, TutorialController tutorials)
{
    private const float GamepadHoldTime = 0.5f;
    private const float RunningTilt = 0.2f;

    private readonly KeyboardInputControl[] _freeing = bindings.GetControls(InputActions.FreePointer);
    private readonly KeyboardInputControl[] _toggling = bindings.GetControls(InputActions.TogglePointer);
    private readonly KeyboardInputControl[] _leaving =
        Array.FindAll(bindings.GetControls(InputActions.Back), static control => control.Device == InputDeviceKind.Gamepad);

    private bool _isFreeing;
    private float _heldTime;

    /// <summary>Whoever runs just presses too hard, unless a lesson asks for the menu's button.</summary>
    private bool IsPressedInRun => inputFocus.IsCaptured && runtime.Input.LeftStick.Length() > RunningTilt
        && tutorials.HighlightedObject != TutorialTargetObjectTag.ProgressionButton;

    public void Tick()
    {
        var input = runtime.Input;
        var isFreeing = inputFocus.IsPlaying && IsDown(_freeing, input);

        // While the key is held, a click beside the buttons would capture the pointer again.
        if (isFreeing != _isFreeing || (isFreeing && inputFocus.IsCaptured))
        {
            _isFreeing = isFreeing;
            if (inputFocus.IsPlaying)
            {
                inputFocus.SetCaptured(!isFreeing);
            }
        }

        if (!isFreeing && inputFocus is { IsPlaying: true, IsCaptured: false } && Array.Exists(_leaving, control => control.WasPressed(input)))
        {
            inputFocus.SetCaptured(true);
        }

        var isHeld = IsDown(_toggling, input) && !IsPressedInRun;
        if (isHeld && inputFocus.IsPlaying && _heldTime >= GamepadHoldTime)
        {
            inputFocus.SetCaptured(!inputFocus.IsCaptured);
            if (!inputFocus.IsCaptured)
            {
                runtime.Ui.ShowFocus();
            }
        }

        _heldTime = isHeld ? _heldTime + runtime.Clock.UnscaledFrameTime : 0f;
    }

    private static bool IsDown(KeyboardInputControl[] controls, InputSystem input)
    {
        foreach (var control in controls)
        {
            if (control.IsDown(input))
            {
                return true;
            }
        }

        return false;
    }
}
