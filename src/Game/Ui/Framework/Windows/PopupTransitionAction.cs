namespace Skyline.Ui.Framework.Windows;

/// <summary>Opens or closes a popup.</summary>
public sealed class PopupTransitionAction<T>(WindowActionType action) : ITransitionAction where T : class, IPopupViewModelBase
{
    public WindowActionType Action { get; } = action;

    public void Execute(IWindowProvider windowProvider)
    {
        var popup = windowProvider.GetPopup<T>(asSingle: true);
        (Action == WindowActionType.Show ? popup.TryShow : popup.Hide).Execute(null);
    }
}
