/*
 * Polls the bindings of an action on each update and turns them into Press and Release calls on
 * its shared state.
 */
using Skyline.Engine.Input;

namespace Skyline.Presentation.Input;

/// <summary>All bindings of one action: it is pressed as long as one of them is.</summary>
internal sealed class ActionControlGroup(InputActionState state, KeyboardInputControl[] controls)
{
    /// <summary>
    /// Limits Release to the update in which the bindings go up or are disallowed, so idle keys
    /// don't release a button held on screen.
    /// </summary>
    private bool _wasDown;

    public string Action => state.Action;

    public void Update(InputSystem input, float holdDelay, bool isAllowed)
    {
        var isDown = isAllowed && IsDown(input);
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
            if (control.IsDown(input))
            {
                return true;
            }
        }

        return false;
    }
}
