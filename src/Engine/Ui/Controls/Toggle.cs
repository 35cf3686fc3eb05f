/*
 * Keeps an on/off state that a click inverts; the IsOn setter stores a new value before it invokes
 * Changed, and setting an equal value does nothing.
 */
namespace Skyline.Engine.Ui.Controls;

/// <summary>A switch that a click turns on or off.</summary>
public sealed class Toggle : Control
{
    private bool _isOn;

    public event Action<bool>? Changed;

    public bool IsOn
    {
        get => _isOn;
        set
        {
            if (_isOn != value)
            {
                _isOn = value;
                Changed?.Invoke(value);
            }
        }
    }

    protected internal override void OnClicked()
    {
        Raise(ControlEvent.Changed);
        IsOn = !IsOn;
    }
}
