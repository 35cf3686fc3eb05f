namespace Skyline.Ui.Framework.Windows;

/// <summary>The base of all views that open and close. A call that changes nothing doesn't invoke its callback.</summary>
public abstract class WindowBase<T> : ViewBase<T> where T : class, IViewModel
{
    public virtual void Show(Action? completeAction)
    {
        if (!Object.IsActiveInScene)
        {
            Object.IsActive = true;
            completeAction?.Invoke();
        }
    }

    public virtual void Hide(Action? completeAction)
    {
        if (Object.IsActiveInScene)
        {
            Object.IsActive = false;
            completeAction?.Invoke();
        }
    }
}
