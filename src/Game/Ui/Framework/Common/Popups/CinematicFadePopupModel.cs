using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Framework.Common.Popups;

/// <summary>The cutscene fade; runs on unscaled time.</summary>
public sealed class CinematicFadePopupModel : PopupViewModelBase;
