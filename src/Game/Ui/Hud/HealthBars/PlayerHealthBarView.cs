/*
 * Passes the bound icon, health and power of the hero on to the controls. The bar's configuration
 * is fetched at injection and applied at binding, so injection has to come first.
 */
using Skyline.Configuration;
using Skyline.Configuration.Settings;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Framework.Common.Effects;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Hud.HealthBars;

/// <summary>The current hero's portrait, health bar and power blocks.</summary>
public sealed class PlayerHealthBarView : ComponentViewBase<PlayerHealthBarViewModel>
{
    private HealthBarConfiguration? _configuration;

    public required Image IconImage { get; init; }

    public required HealthBar HealthBar { get; init; }

    /// <summary>Flashes on every change of health.</summary>
    public BlinkScreenEffect? BlinkEffect { get; init; }

    public IReadOnlyList<Slider> PowerBlocks { get; init; } = [];

    public Sprite? Icon
    {
        set => IconImage.Sprite = value;
    }

    public float Health
    {
        set
        {
            BlinkEffect?.Blink();
            // Follows the blink, which is optional; the bar is updated with or without it.
            HealthBar.SetHealthImpact(value);
        }
    }

    public float Power
    {
        set => SetPower(value);
    }

    /// <summary>
    /// Without health bar settings this stays null, and OnBind passes that null on.
    /// </summary>
    [Inject]
    public void Construct(IConfigProviderService configProvider) => _configuration = configProvider.Get<HealthBarSettings>()?.Player;

    public void Reset() => HealthBar.Reset();

    protected override void OnBind() => HealthBar.SetConfiguration(_configuration);

    private void SetPower(float power)
    {
        for (var i = 0; i < PowerBlocks.Count; i++)
        {
            // Each block covers an equal share of the power. With 4 blocks and a power of 0.6,
            // they get 2.4, 1.4, 0.4 and -0.6; values beyond 0 to 1 are passed on as they are.
            PowerBlocks[i].Value = power * PowerBlocks.Count - i;
        }
    }
}
