using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Prices;

namespace Skyline.Metagame.Core.Configuration.Economy;

/// <summary>Reads offers.</summary>
public interface IOfferConfiguration
{
    bool IsConstant(OfferId offerId);

    IPrice GetPrice(OfferId offerId);

    ContentPackId GetContentPack(OfferId offerId);

    /// <summary>The offer that sells a product of the store; null when none does.</summary>
    OfferId? FindByInAppProductId(InAppProductId inAppProductId);
}
