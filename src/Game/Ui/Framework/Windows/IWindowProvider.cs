namespace Skyline.Ui.Framework.Windows;

/// <summary>All windows by the type of their view model. Getting one makes it, but doesn't open it.</summary>
public interface IWindowProvider
{
    T GetScreen<T>() where T : class, IScreenViewModelBase;

    T GetPopup<T>(bool asSingle) where T : class, IPopupViewModelBase;
}
