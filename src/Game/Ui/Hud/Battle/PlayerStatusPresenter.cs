using Skyline.Configuration.Settings;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Reactive;
using Skyline.Units;
using Skyline.Units.Player;

namespace Skyline.Ui.Hud.Battle;

/// <summary>Shows the played hero's state: portrait, health and power on the HUD, and wear on the hero's model.</summary>
public sealed class PlayerStatusPresenter(
    IPlayerProvider playerProvider,
    IUnitDamageRendererConfiguration damageRendererConfiguration)
{
    private readonly DisposableGroup _disposables = new();

    private IUnit? Player => playerProvider.IsPlayerExist ? playerProvider.Player : null;

    public void Enable()
    {
        var samples = Runtime.Current.Samples;
        samples.EachFrame(() => (Player, playerProvider.Health.Value, Player?.State.HealthLimit.Value), _ => HealthChanged())
            .AddTo(_disposables);
    }

    public void Disable() => _disposables.Dispose();


    private void HealthChanged()
    {
        if (Player is { State.HealthLimit.Value: > 0 and var limit } player)
        {
            var health = Math.Clamp((float)playerProvider.Health.Value / limit, 0f, 1f);
            player.DamageRenderer?.SetDamageStage(damageRendererConfiguration.GetDamageStage(1f - health));
        }
    }

}
