using Skyline.Engine.Ui.Controls;

namespace Skyline.Units.Services;

/// <summary>Debug provider for the combo meter: each click on its element counts as a hit.</summary>
public sealed class ComboMeterTestProvider : Control, IComboMeterInfoProvider
{
    public event Action? EnemyHit;

    public event Action? PlayerDamageReceived;

    public event Action? LevelComplete;

    public void OnEnemyHit() => EnemyHit?.Invoke();

    public void OnPlayerDamageReceived() => PlayerDamageReceived?.Invoke();

    public void OnLevelComplete() => LevelComplete?.Invoke();

    protected override void OnClicked() => OnEnemyHit();
}
