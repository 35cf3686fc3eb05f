namespace Skyline.Ui.Framework.Windows;

/// <summary>The view model of a window that is drawn over screens.</summary>
public interface IPopupViewModelBase : IViewModel, IWindowViewModelBase;
