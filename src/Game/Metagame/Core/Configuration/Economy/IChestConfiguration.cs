/*
 * Leads from a campaign level to a welcome chest, and from a chest to its content pack.
 */
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration.Economy;

/// <summary>Reads what chests give.</summary>
public interface IChestConfiguration
{
    ContentPackId GetContentPack(ChestId chestId);

    ChestId GetWelcome(int campaignLevel);
}
