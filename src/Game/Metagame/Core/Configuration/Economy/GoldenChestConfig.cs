using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Resources;

namespace Skyline.Metagame.Core.Configuration.Economy;

/// <summary>The golden chest and its price from a campaign level on.</summary>
public sealed class GoldenChestConfig
{
    public int CampaignLevel { get; set; }

    public required HeroToken OpenPrice { get; set; }

    public required ChestId ChestId { get; set; }
}

/// <summary>The golden chests in rising order of level.</summary>
public sealed class GoldenChestSetConfig : ConfigurationAssetList<GoldenChestConfig>;
