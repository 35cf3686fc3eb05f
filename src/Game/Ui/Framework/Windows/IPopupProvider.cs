namespace Skyline.Ui.Framework.Windows;

/// <summary>Popups by the type of their view model.</summary>
public interface IPopupProvider
{
    /// <summary>Asks the popup to open.</summary>
    T Show<T>(Action? completeAction = null, bool asSingle = true) where T : class, IPopupViewModelBase;

    /// <summary>The popup's view model, with a view made for it; one that is not single gets a new view each time.</summary>
    T Get<T>(bool asSingle = true) where T : class, IPopupViewModelBase;
}
