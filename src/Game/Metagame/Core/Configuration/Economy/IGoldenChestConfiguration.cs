using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Resources;

namespace Skyline.Metagame.Core.Configuration.Economy;

/// <summary>Reads the golden chest of a campaign level.</summary>
public interface IGoldenChestConfiguration
{
    ChestId GetChest(int campaignLevel);

    HeroToken GetOpenPrice(int campaignLevel);
}
