namespace Skyline.Ui.Framework.Windows;

/// <summary>Screens by the type of their view model: one of each.</summary>
public interface IScreenProvider
{
    /// <summary>Asks the screen to open.</summary>
    T Show<T>(Action? completeAction = null) where T : class, IScreenViewModelBase;

    /// <summary>The screen's view model; the first time its view is made as well.</summary>
    T Get<T>() where T : class, IScreenViewModelBase;

    /// <summary>The screen's view model, without making its view.</summary>
    T GetModel<T>() where T : class, IScreenViewModelBase;
}
