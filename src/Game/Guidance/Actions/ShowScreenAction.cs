using Skyline.Ui.Framework.Windows;

namespace Skyline.Guidance.Actions;

/// <summary>Navigates to a screen and waits until it is closed.</summary>
public abstract class ShowScreenAction<T>(IWindowProvider windowProvider, IUINavigator navigator) : ITriggerableAction
    where T : class, IScreenViewModelBase
{
    public int Priority => 0;

    public Task Trigger()
    {
        var screen = windowProvider.GetScreen<T>();
        var hidden = screen.WhenHidden();
        navigator.Show(screen);
        return hidden;
    }
}
