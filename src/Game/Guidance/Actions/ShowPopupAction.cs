using Skyline.Ui.Framework.Windows;

namespace Skyline.Guidance.Actions;

/// <summary>Opens a popup and waits until it is closed. A popup with nothing to show has to hide itself.</summary>
public abstract class ShowPopupAction<T>(IWindowProvider windowProvider) : ITriggerableAction where T : class, IPopupViewModelBase
{
    public int Priority => 0;

    public Task Trigger()
    {
        var popup = windowProvider.GetPopup<T>(asSingle: true);
        OnBeforeShow(popup);
        var hidden = popup.WhenHidden();
        popup.TryShow.Execute(null);
        return hidden;
    }

    protected virtual void OnBeforeShow(T viewModel)
    {
    }
}
