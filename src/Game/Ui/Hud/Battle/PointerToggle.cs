using Skyline.Engine.Core;
using Skyline.Engine.Input;
using Skyline.Presentation.Input;

namespace Skyline.Ui.Hud.Battle;

/// <summary>Frees or captures the pointer on request. The gamepad's stick must be held: it is easily pressed by accident.</summary>
internal sealed class PointerToggle(IInputFocus inputFocus, KeyboardInputConfig bindings)
{
    private const float GamepadHoldTime = 0.5f;

    private readonly KeyboardInputControl[] _controls = bindings.GetControls(InputActions.TogglePointer);
    private float _heldTime;

    public void Tick()
    {
        var input = Runtime.Current.Input;
        var isHeld = false;
        foreach (var control in _controls)
        {
            var needsHold = control.Device == InputDeviceKind.Gamepad;
            isHeld |= needsHold && control.IsDown(input);
            if (inputFocus.IsPlaying && (needsHold ? control.IsDown(input) && _heldTime >= GamepadHoldTime : control.WasPressed(input)))
            {
                inputFocus.SetCaptured(!inputFocus.IsCaptured);
            }
        }

        _heldTime = isHeld ? _heldTime + Runtime.Current.Clock.UnscaledFrameTime : 0f;
    }
}
