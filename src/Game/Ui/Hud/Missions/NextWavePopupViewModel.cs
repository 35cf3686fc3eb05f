using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Hud.Missions;

/// <summary>Announces the next wave of a fight.</summary>
public sealed class NextWavePopupViewModel : PopupViewModelBase;
