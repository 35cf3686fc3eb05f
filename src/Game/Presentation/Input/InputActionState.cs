/*
 * Turns repeated Press calls and a Release into button states and reports each one through
 * OnSetState. A short press gives Press, Tap, Release; a long one gives Press, Hold (repeated),
 * Release. The state then stays Release until Reset or a new Press.
 */
using Skyline.Engine.Core;

namespace Skyline.Presentation.Input;

/// <summary>One named button. Uses unscaled time, so slow motion doesn't stretch a press.</summary>
public sealed class InputActionState(string action)
{
    /// <summary>
    /// Start of the current wait for a Hold. Repeats move it, whereas _realTimePressTime keeps the
    /// true start for the reported duration.
    /// </summary>
    private double _pressTime;
    private double _realTimePressTime;

    public event SetInputState? OnSetState;

    public string Action { get; } = action;

    public ButtonState State { get; private set; }

    /// <summary>Once a frame while the button is down.</summary>
    public void Press(float holdDelay)
    {
        var now = Runtime.Current.Clock.RealTime;
        if (State is ButtonState.Press or ButtonState.Hold)
        {
            if (now <= _pressTime + holdDelay)
            {
                return;
            }

            var isRepeated = State == ButtonState.Hold;
            SetState(ButtonState.Hold);
            // With a delay of 0.25 s, a repeat at 10.40 sets 10.275, so the next Hold comes once
            // 10.525 has passed, half a delay later.
            _pressTime = isRepeated ? now - 0.5 * holdDelay : _pressTime;
            return;
        }

        SetState(ButtonState.Press);
        _pressTime = now;
    }

    public void Release()
    {
        if (State is ButtonState.None or ButtonState.Release)
        {
            return;
        }

        if (State == ButtonState.Press)
        {
            // Tap lasts only for this notification, as Release follows at once; after a Hold it is
            // skipped.
            SetState(ButtonState.Tap);
        }

        SetState(ButtonState.Release);
        _pressTime = 0;
    }

    public void Reset() => SetState(ButtonState.None);

    /// <summary>Notifies even if the state is unchanged.</summary>
    public void SetState(ButtonState state)
    {
        var now = Runtime.Current.Clock.RealTime;
        if (state == ButtonState.Press)
        {
            _realTimePressTime = now;
        }

        State = state;
        OnSetState?.Invoke(Action, state, (float)(now - _realTimePressTime));
    }
}
