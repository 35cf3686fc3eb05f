/*
 * Picks the icon for an amount of cash from a list of thresholds.
 */
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration.Economy;

/// <inheritdoc cref="ICashIconConfiguration"/>
public sealed class CashIconConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationView(gameConfigProvider), ICashIconConfiguration
{
    public SpriteAssetId GetCashIcon(float amount)
    {
        var icons = Config.CashIconSet;
        // Relies on rising MinAmount. With thresholds 0, 100 and 500, 250 gets the second icon,
        // and exactly 100 does too. An amount below the first threshold still gets the first icon.
        for (var i = 0; i < icons.Count - 1; i++)
        {
            if (amount < icons[i + 1].MinAmount)
            {
                return icons[i].IconId;
            }
        }

        // No later threshold lies above the amount, so the last icon applies. The set must not be
        // empty.
        return icons.Last().IconId;
    }
}
