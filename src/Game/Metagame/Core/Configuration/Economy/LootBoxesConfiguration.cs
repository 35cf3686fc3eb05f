/*
 * Passes on the loot box settings. Nothing is stored here; each read goes through Config.
 */
namespace Skyline.Metagame.Core.Configuration.Economy;

/// <inheritdoc cref="ILootBoxesConfiguration"/>
public sealed class LootBoxesConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationView(gameConfigProvider), ILootBoxesConfiguration
{
    public int FreeLootBoxesCount => Config.LootBoxesConfig.FreeLootBoxesCount;

    public bool IsGraffitiAdRewardDisabled => Config.LootBoxesConfig.IsGraffitiAdRewardDisabled;
}
