using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Framework.Common.Popups;

/// <summary>The full-screen transition that hides scene and mission changes.</summary>
public sealed class FadePopupViewModel : PopupViewModelBase;
