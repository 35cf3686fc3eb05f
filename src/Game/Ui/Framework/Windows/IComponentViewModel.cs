namespace Skyline.Ui.Framework.Windows;

/// <summary>The view model of a UI component.</summary>
public interface IComponentViewModel : IViewModel;
