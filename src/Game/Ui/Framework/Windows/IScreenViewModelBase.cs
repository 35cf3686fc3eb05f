namespace Skyline.Ui.Framework.Windows;

/// <summary>The view model of a window that fills the screen.</summary>
public interface IScreenViewModelBase : IViewModel, IWindowViewModelBase;
