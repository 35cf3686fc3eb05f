using Skyline.Engine.Input;

namespace Skyline.Presentation.Input;

/// <summary>All controls of one action: it is pressed as long as one of them is.</summary>
internal sealed class ActionControlGroup(InputActionState state, KeyboardInputControl[] controls)
{
    private bool _wasDown;

    public void Update(InputSystem input, float holdDelay)
    {
        var isDown = IsDown(input);
        if (isDown)
        {
            state.Press(holdDelay);
        }
        else if (_wasDown)
        {
            state.Release();
        }

        _wasDown = isDown;
    }

    private bool IsDown(InputSystem input)
    {
        foreach (var control in controls)
        {
            if (control.IsDown(input) && (control.Mouse is null || input.CapturesPointer))
            {
                return true;
            }
        }

        return false;
    }
}
