using Skyline.Configuration.Assets;
using Skyline.Configuration.Settings;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Reactive;
using Skyline.Metagame.Features.Heroes;
using Skyline.Ui.Hud.HealthBars;
using Skyline.Units;
using Skyline.Units.Player;

namespace Skyline.Ui.Hud.Battle;

/// <summary>Shows the played hero's state: portrait, health and power on the HUD, and wear on the hero's model.</summary>
public sealed class PlayerStatusPresenter(
    IPlayerProvider playerProvider,
    IHeroesSquadService squad,
    ICharacterProvider characterProvider,
    IAssetDatabase assets,
    IAttackPowerConfiguration attackPowerConfiguration,
    IUnitDamageRendererConfiguration damageRendererConfiguration)
{
    /// <summary>What the bar shows at most until the ultimate is ready: a gap that can be seen.</summary>
    private const float FullestUnready = 0.95f;

    private readonly DisposableGroup _disposables = new();
    private PlayerHealthBarViewModel _bar = null!;

    private IUnit? Player => playerProvider.IsPlayerExist ? playerProvider.Player : null;

    public void Enable(PlayerHealthBarViewModel bar)
    {
        _bar = bar;
        var samples = Runtime.Current.Samples;
        samples.EachFrame(() => Player, _ => ShowPortrait()).AddTo(_disposables);
        samples.EachFrame(() => (Player, playerProvider.Health.Value, Player?.State.HealthLimit.Value), _ => HealthChanged())
            .AddTo(_disposables);
        samples.EachFrame(() => Player?.State.AttackPower.Value ?? 0f, PowerChanged).AddTo(_disposables);
    }

    public void Disable() => _disposables.Dispose();

    private void ShowPortrait() =>
        _bar.Icon.Value = assets.GetSprite(characterProvider.Get(squad.SelectedMember.CharacterId).CurrentSkin!.HeroSquadIconId);

    private void HealthChanged()
    {
        if (Player is { State.HealthLimit.Value: > 0 and var limit } player)
        {
            var health = Math.Clamp((float)playerProvider.Health.Value / limit, 0f, 1f);
            _bar.Health.Value = health;
            player.DamageRenderer?.SetDamageStage(damageRendererConfiguration.GetDamageStage(1f - health));
        }
    }

    private void PowerChanged(float power)
    {
        var share = power / attackPowerConfiguration.AttackPowerForUltimate;
        _bar.Power.Value = share < 1f ? MathF.Min(share, FullestUnready) : share;
    }
}
