namespace Skyline.Units.Services;

/// <summary>The moments that the combo meter counts.</summary>
public interface IComboMeterInfoProvider
{
    event Action? EnemyHit;

    event Action? PlayerDamageReceived;

    event Action? LevelComplete;

    void OnEnemyHit();

    void OnPlayerDamageReceived();

    void OnLevelComplete();
}
