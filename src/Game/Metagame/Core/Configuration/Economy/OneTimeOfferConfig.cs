using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration.Economy;

/// <summary>An offer that is shown once, at a campaign level.</summary>
public sealed class OneTimeOfferConfig
{
    public int CampaignLevel { get; set; }

    public required OfferId OfferId { get; set; }
}

/// <summary>All offers that are shown once.</summary>
public sealed class OneTimeOfferSetConfig : ConfigurationAssetList<OneTimeOfferConfig>;
