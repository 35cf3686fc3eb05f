/*
 * Resolves chests in two steps: a campaign level gives the welcome chest's id, and a chest id
 * gives the content pack to open.
 */
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration.Economy;

/// <inheritdoc cref="IChestConfiguration"/>
public sealed class ChestConfiguration(IGameConfigProvider gameConfigProvider) : ConfigurationView(gameConfigProvider), IChestConfiguration
{
    public ContentPackId GetContentPack(ChestId chestId) => Config.GetChestConfig(chestId).ContentPackId;

    /// <summary>
    /// Returns only the id; pass it to GetContentPack to learn what the chest holds.
    /// </summary>
    public ChestId GetWelcome(int campaignLevel) => Config.GetWelcomeChestConfig(campaignLevel).ChestId;
}
