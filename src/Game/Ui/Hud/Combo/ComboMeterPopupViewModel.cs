using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Hud.Combo;

/// <summary>The events that the combo meter counts.</summary>
public sealed class ComboMeterPopupViewModel : PopupViewModelBase
{
    [CommandBinding("OnEnemyHit")]
    public IActionCommand EnemyHit { get; } = new ActionCommand();

    [CommandBinding("OnPlayerDamageReceived")]
    public IActionCommand PlayerDamageReceived { get; } = new ActionCommand();

    [CommandBinding("OnLevelComplete")]
    public IActionCommand LevelComplete { get; } = new ActionCommand();
}
