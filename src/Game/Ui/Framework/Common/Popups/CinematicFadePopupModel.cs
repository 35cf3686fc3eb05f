using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Framework.Common.Popups;

/// <summary>A cover that cutscenes fade in and out, also while game time stands still.</summary>
public sealed class CinematicFadePopupModel : PopupViewModelBase;
