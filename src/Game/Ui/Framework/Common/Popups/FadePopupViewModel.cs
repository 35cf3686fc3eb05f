using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Framework.Common.Popups;

/// <summary>A cover over the whole screen, under which scenes and missions change.</summary>
public sealed class FadePopupViewModel : PopupViewModelBase;
