using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Hud.Combo;

/// <summary>Forwards the combo events to the meter.</summary>
public sealed class ComboMeterPopupView : PopupViewBase<ComboMeterPopupViewModel>
{
    public required ComboMeterView ComboMeterView { get; init; }

    public void OnEnemyHit() => ComboMeterView.OnEnemyHit();

    public void OnPlayerDamageReceived() => ComboMeterView.OnPlayerDamageReceived();

    public void OnLevelComplete() => ComboMeterView.OnLevelComplete();
}
