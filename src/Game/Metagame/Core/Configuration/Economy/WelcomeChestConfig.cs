using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration.Economy;

/// <summary>The welcome chest from a campaign level on.</summary>
public sealed class WelcomeChestConfig
{
    public int CampaignLevel { get; set; }

    public required ChestId ChestId { get; set; }
}

/// <summary>The welcome chests in rising order of level.</summary>
public sealed class WelcomeChestSetConfig : ConfigurationAssetList<WelcomeChestConfig>;
