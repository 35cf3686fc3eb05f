/*
 * Reads the golden chest and its price for a campaign level.
 */
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Resources;

namespace Skyline.Metagame.Core.Configuration.Economy;

/// <inheritdoc cref="IGoldenChestConfiguration"/>
public sealed class GoldenChestConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationView(gameConfigProvider), IGoldenChestConfiguration
{
    public ChestId GetChest(int campaignLevel) => Config.GetGoldenChestConfig(campaignLevel).ChestId;

    /// <summary>
    /// Uses the same lookup as GetChest, so pass both the same level to get a price that belongs to
    /// the chest.
    /// </summary>
    public HeroToken GetOpenPrice(int campaignLevel) => Config.GetGoldenChestConfig(campaignLevel).OpenPrice;
}
