namespace Skyline.Engine.Windows.Controls;

/// <summary>Something to click.</summary>
public sealed class Button : Control
{
    public event Action? Clicked;

    /// <summary>Acts as if it were clicked; does nothing while it can't be used.</summary>
    public void Click()
    {
        if (CanBeUsed)
        {
            OnClicked();
        }
    }

    protected internal override void OnClicked()
    {
        Tell(ControlAct.Clicked);
        Clicked?.Invoke();
    }
}
