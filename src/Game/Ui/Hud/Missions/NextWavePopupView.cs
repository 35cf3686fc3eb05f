using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Hud.Missions;

/// <summary>A banner with a fixed text.</summary>
public sealed class NextWavePopupView : PopupViewBase<NextWavePopupViewModel>;
