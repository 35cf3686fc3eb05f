namespace Skyline.Ui.Framework.Windows;

/// <summary>Navigates between windows and keeps the back stack.</summary>
public interface IUINavigator
{
    event Action<IWindowViewModelBase>? OnShowScreen;

    /// <summary>Raised for each window that is left by going back.</summary>
    event Action<IWindowViewModelBase>? OnHideScreen;

    /// <summary>Opens a screen.</summary>
    T Show<T>(Action? onCompleteAction = null) where T : class, IScreenViewModelBase;

    /// <summary>Opens a popup.</summary>
    T Show<T>(bool asSingle, Action? onCompleteAction = null) where T : class, IPopupViewModelBase;

    /// <summary>Opens a window by its existing view model.</summary>
    void Show(IWindowViewModelBase model, Action? onCompleteAction = null);

    /// <summary>Returns to the previous window; does nothing where there is none.</summary>
    void Back(Action? onCompleteAction = null);
}
