namespace Skyline.Ui.Framework.Windows;

/// <summary>Makes the views of screens.</summary>
public interface IScreenViewFactory
{
    ScreenViewBase<T> Build<T>() where T : class, IViewModel;
}
