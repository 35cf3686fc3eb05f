namespace Skyline.Ui.Framework.Windows;

/// <summary>Makes the views of popups.</summary>
public interface IPopupViewFactory
{
    PopupViewBase<T> Build<T>() where T : class, IViewModel;
}
