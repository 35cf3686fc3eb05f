namespace Skyline.Ui.Framework.Windows;

/// <summary>The base of popups' views.</summary>
public abstract class PopupViewBase<T> : WindowBase<T> where T : class, IViewModel;
