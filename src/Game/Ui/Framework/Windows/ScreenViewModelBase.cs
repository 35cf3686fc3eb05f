namespace Skyline.Ui.Framework.Windows;

/// <summary>The base of screens' view models.</summary>
public class ScreenViewModelBase : WindowViewModelBase, IScreenViewModelBase;
