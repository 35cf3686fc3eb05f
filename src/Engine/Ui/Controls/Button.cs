namespace Skyline.Engine.Ui.Controls;

/// <summary>A clickable control.</summary>
public sealed class Button : Control
{
    public event Action? Clicked;

    /// <summary>Simulates a click; does nothing while disabled.</summary>
    public void Click()
    {
        if (CanBeUsed)
        {
            OnClicked();
        }
    }

    protected internal override void OnClicked()
    {
        Raise(ControlEvent.Clicked);
        Clicked?.Invoke();
    }
}
