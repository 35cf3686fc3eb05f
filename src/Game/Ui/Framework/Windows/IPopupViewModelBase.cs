namespace Skyline.Ui.Framework.Windows;

/// <summary>The view model of a window that lies over screens.</summary>
public interface IPopupViewModelBase : IViewModel, IWindowViewModelBase;
