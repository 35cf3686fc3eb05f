using Skyline.Presentation.Input;

namespace Skyline.Guidance.Tutorials.Reporting;

/// <summary>Counts the taps and holds of one button from the states that it reports.</summary>
public sealed class ButtonUseCounter
{
    private ButtonState _lastState;

    public int Taps { get; private set; }

    public int Holds { get; private set; }

    public void SetState(ButtonState state)
    {
        // Hold is repeated for as long as the button stays down.
        if (state == ButtonState.Hold && _lastState != ButtonState.Hold)
        {
            Holds++;
        }
        else if (state == ButtonState.Release && _lastState is ButtonState.Press or ButtonState.Tap)
        {
            Taps++;
        }

        _lastState = state;
    }
}
