namespace Skyline.Ui.Framework.Windows;

/// <summary>Leads the player from window to window and back.</summary>
public interface IUINavigator
{
    event Action<IWindowViewModelBase>? OnShowScreen;

    /// <summary>Told of windows that were left by going back.</summary>
    event Action<IWindowViewModelBase>? OnHideScreen;

    /// <summary>Opens a screen.</summary>
    T Show<T>(Action? onCompleteAction = null) where T : class, IScreenViewModelBase;

    /// <summary>Opens a popup.</summary>
    T Show<T>(bool asSingle, Action? onCompleteAction = null) where T : class, IPopupViewModelBase;

    /// <summary>Opens a window that is there already.</summary>
    void Show(IWindowViewModelBase model, Action? onCompleteAction = null);

    /// <summary>Returns to the previous window; does nothing where there is none.</summary>
    void Back(Action? onCompleteAction = null);
}
