namespace Skyline.Ui.Framework.Windows;

/// <summary>The base of screens' views.</summary>
public abstract class ScreenViewBase<T> : WindowBase<T> where T : class, IViewModel;
