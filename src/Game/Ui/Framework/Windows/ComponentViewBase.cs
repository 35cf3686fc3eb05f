namespace Skyline.Ui.Framework.Windows;

/// <summary>The base of components' views.</summary>
public abstract class ComponentViewBase<T> : ViewBase<T> where T : class, IViewModel;
