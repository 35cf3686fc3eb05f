using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Prices;

namespace Skyline.Metagame.Core.Configuration.Economy;

/// <summary>A content pack for a price.</summary>
public sealed class OfferConfig
{
    public required OfferId Id { get; set; }

    /// <summary>Always available, and never kept in the player's list of offers.</summary>
    public bool IsConstant { get; set; }

    public required ContentPackId ContentPackId { get; set; }

    public required IPrice Price { get; set; }
}

/// <summary>All offers.</summary>
public sealed class OfferSetConfig : ConfigurationAssetList<OfferConfig>;
