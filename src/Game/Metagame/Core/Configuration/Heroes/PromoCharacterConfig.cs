using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration.Heroes;

/// <summary>A hero that is offered after a campaign level.</summary>
public sealed class PromoCharacterConfig
{
    public int CampaignLevel { get; set; }

    public required CharacterId CharacterId { get; set; }

    public required OfferId OfferId { get; set; }
}

/// <summary>The offered heroes, at most one a level.</summary>
public sealed class PromoCharacterSetConfig : ConfigurationAssetList<PromoCharacterConfig>;
