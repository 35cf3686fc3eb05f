namespace Skyline.Ui.Framework.Windows;

/// <summary>The base of popups' view models.</summary>
public abstract class PopupViewModelBase : WindowViewModelBase, IPopupViewModelBase;
