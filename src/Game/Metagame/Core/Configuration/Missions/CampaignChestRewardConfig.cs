using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Prices;

namespace Skyline.Metagame.Core.Configuration.Missions;

/// <summary>The chest that is offered after a campaign level, from that level on.</summary>
public sealed class CampaignChestRewardConfig
{
    public int CampaignLevel { get; set; }

    public required ChestId ChestId { get; set; }

    public required IPrice Price { get; set; }
}

/// <summary>The offered chests in rising order of level.</summary>
public sealed class CampaignChestRewardSetConfig : ConfigurationAssetList<CampaignChestRewardConfig>;
