using Skyline.Ui.Framework.Windows;

namespace Skyline.Guidance.Actions;

/// <summary>Lets a queued action wait for a window.</summary>
public static class WindowWaits
{
    /// <summary>Completes at the window's next Hide. Call it before showing the window, which may close at once.</summary>
    public static Task WhenHidden(this IWindowViewModelBase window)
    {
        var completion = new TaskCompletionSource();
        window.Hide.AddListener(OnViewHide);
        return completion.Task;

        void OnViewHide(Action? onHidden)
        {
            window.Hide.RemoveListener(OnViewHide);
            completion.TrySetResult();
        }
    }
}
