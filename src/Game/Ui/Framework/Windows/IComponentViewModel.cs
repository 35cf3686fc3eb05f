namespace Skyline.Ui.Framework.Windows;

/// <summary>The view model of a piece of a window.</summary>
public interface IComponentViewModel : IViewModel;
